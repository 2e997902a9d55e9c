import { OperationType } from '../codes';
import { Colors } from '../colors';

const { Good, Bad, Running, Label, Tip } = Colors;

/** Color of the dot in front of the approver's name, by operation. */
export const operationDotColors: Record<OperationType, string> = {
  [OperationType.AGREE]: Good,
  [OperationType.TRANSFER]: Good,
  [OperationType.RESUBMIT]: Good,
  [OperationType.ADD_SIGN_BEFORE]: Good,
  [OperationType.ADD_SIGN_AFTER]: Good,
  [OperationType.BACK]: Bad,
  [OperationType.REJECT]: Bad,
  [OperationType.CANCEL]: Bad,
  [OperationType.RETURN]: Bad,
  [OperationType.IN_PROGRESS]: Running,
  [OperationType.PROCESSING]: Running,
  [OperationType.SEND]: Tip,
  [OperationType.NOT_START]: Tip,
  [OperationType.CC]: Tip,
};

type Tag = {
  text: string;
  color: string;
  /** Text between the tag and the name of the next approver or node, such as "转交 " (transferred to). */
  leadsTo?: string;
  /** Text to display if the record doesn't contain the name of the next approver or node. */
  otherwise?: string;
};

/** Tags that show what an approver did, by operation. Operations without an entry have no tag. */
export const operationTags: Partial<Record<OperationType, Tag>> = {
  [OperationType.AGREE]: { text: '已通过', color: Good },
  [OperationType.ADD_SIGN_AFTER]: { text: '已通过', color: Good },
  [OperationType.RESUBMIT]: { text: '重新提交', color: Good },
  [OperationType.IN_PROGRESS]: { text: '审批中', color: Running },
  [OperationType.PROCESSING]: { text: '处理中', color: Running },
  [OperationType.TRANSFER]: { text: '已转交', color: Label, leadsTo: '转交 ' },
  [OperationType.REJECT]: { text: '已拒绝', color: Bad },
  [OperationType.CANCEL]: { text: '已撤销', color: Bad },
  [OperationType.BACK]: { text: '已退回', color: Bad, leadsTo: '退回至 ' },
  [OperationType.RETURN]: { text: '选择性退回', color: Bad, leadsTo: '退回至 ', otherwise: '发起人' },
};
