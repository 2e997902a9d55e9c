/*
 * Edits a single value, the return target, which combines the chosen node with the approvers who
 * have to approve again. Selecting another node goes through `changeApprovalReturnTarget`, and
 * checking approvers goes through `setNodeReapprovers`. Both build a new target that is handed to
 * `callBack`, so the caller's state stays the one source for what is displayed. The approvers can
 * be chosen just while the applicant is the target, because a return to an approver carries no
 * such list.
 */
import { CheckBoxGroupModel, MultipleCheckBox } from '@pelloq/ui-kit/checkbox';
import { Text } from '@pelloq/ui-kit/text';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../../colors';
import { ApprovalIcon } from '../../icons';
import { APPROVAL_LIST_ITEM_SOURCE_OLD_DATA, TOUCH_SLOP } from '../../keys';
import type { ApprovalReturnNode } from '../../records';
import { ApprovalSelectedFlow } from './ApprovalSelectedFlow';
import { changeApprovalReturnTarget, isApplicantNode, type ReturnTarget, setNodeReapprovers } from './returnTarget';

type ComebackNodeProps = {
  /**
   * Nodes in the order in which they are offered. May include the applicant's node, which is
   * filtered out for the choice of reviewers.
   */
  approvedUsers: ApprovalReturnNode[];
  value: ReturnTarget;
  callBack: (target: ReturnTarget) => void;
  /**
   * Has three states here. An explicit false hides the reviewers and explains why, while undefined
   * counts as allowed. `returnsToApprover` in the operations is stricter and asks for true.
   */
  rollbackModifyEnable?: boolean;
  /** Index of the current node in the approval flow. */
  currentLevel?: number;
  source?: number;
};

/**
 * Selection of the node to which an approval is returned, and of the approvers who have to approve again afterwards.
 */
export function ComebackNode({
  approvedUsers,
  value,
  callBack,
  rollbackModifyEnable,
  currentLevel,
  source,
}: ComebackNodeProps) {
  const isOld = source === APPROVAL_LIST_ITEM_SOURCE_OLD_DATA;
  // Old data can be returned to the first node alone. That is also the node preselected by
  // `getDefaultApprovalReturnTarget`, so the default is always among the options.
  const options = isOld ? approvedUsers.slice(0, 1) : approvedUsers;
  // Uses the complete list rather than `options`. For old data with applicant, project and leader,
  // the options contain just the applicant, but project and leader can still be chosen as
  // reviewers.
  const approved = approvedUsers.filter(node => !isApplicantNode(node));
  const isReturnedToApplicant = isApplicantNode(value);
  // At level 1 the reviewers are left out. A missing level doesn't hide them, as the comparison is
  // with exactly 1.
  const showsReviewers =
    isReturnedToApplicant && approved.length > 0 && currentLevel !== 1 && rollbackModifyEnable !== false;

  return (
    <View style={styles.card}>
      <Text style={styles.title}>选择退回节点</Text>
      <ApprovalSelectedFlow
        data={options.map(node => ({ id: node.nodeId, name: node.nodeName, node }))}
        itemId={value.nodeId}
        onSelect={({ node }) => callBack(changeApprovalReturnTarget(node, value))}
      />
      {isReturnedToApplicant && rollbackModifyEnable === false && (
        <Text style={styles.tip}>根据审批流程配置，申请人再次发起审批时，需要从初始审批人层级开始审批</Text>
      )}
      {showsReviewers && (
        <Reviewers
          nodes={approved}
          value={value}
          onChange={(nodeId, operators) => callBack(setNodeReapprovers(value, nodeId, operators))}
        />
      )}
    </View>
  );
}

type ReviewersProps = {
  nodes: ApprovalReturnNode[];
  value: ReturnTarget;
  /**
   * Receives the complete selection for the node, not just the operator that was toggled, because
   * the stored entry is replaced as a whole.
   */
  onChange: (nodeId: string, operators: string[]) => void;
};

/**
 * Renders one group of check boxes for each node and translates between the operator IDs in the
 * target and the indexes that the check boxes use.
 */
function Reviewers({ nodes, value, onChange }: ReviewersProps) {
  // Lost when the target changes to an approver, as this component is then unmounted. The
  // explanation is collapsed again after switching back.
  const [isExplained, setExplained] = useState(false);

  return (
    <>
      <View style={styles.head}>
        <Text style={styles.title}>复核审批人</Text>
        <Touchable aria-label="说明" hitSlop={TOUCH_SLOP} onPress={() => setExplained(!isExplained)}>
          <ApprovalIcon name="approval-question" size={16} color={Colors.Tip} />
        </Touchable>
      </View>
      {isExplained && (
        <Text numberOfLines={3} style={styles.note}>
          【复核审批人】指在您退回申请，申请人重新提交后，已审的审批人是否需要再次进行审批
        </Text>
      )}
      {nodes.map(({ nodeId, nodeName, enable, operators = [] }) => {
        // A node without an entry counts as having no reviewers, which happens after the target
        // was an approver and the list was cleared. With operators 7 and 8 and a stored ['8'], the
        // initial index is 1. Checking both gives indexes 0 and 1, which become ['7', '8'].
        const chosen = value.nodes.find(node => node.nodeId === nodeId)?.operators ?? [];
        return (
          <View key={nodeId}>
            <Text style={styles.node}>{nodeName}</Text>
            <MultipleCheckBox
              model={CheckBoxGroupModel.Multiple}
              shape="square"
              data={operators.map(({ name }) => name)}
              initSelectIndexs={chosen.map(id => operators.findIndex(operator => operator.id === id))}
              disable={enable === false}
              onItemSelectIndexs={indexes =>
                onChange(
                  nodeId,
                  indexes.map(index => operators[index].id),
                )
              }
              container={styles.boxes}
            />
          </View>
        );
      })}
    </>
  );
}

const styles = StyleSheet.create({
  card: { gap: 12, padding: 12, borderRadius: 4, backgroundColor: Colors.White },
  title: { fontSize: 16, fontWeight: 'bold', color: Colors.Text },
  tip: { fontSize: 13, lineHeight: 18, color: Colors.Label },
  head: { flexDirection: 'row', alignItems: 'center', gap: 6, marginTop: 4 },
  note: {
    padding: 10,
    borderRadius: 4,
    fontSize: 13,
    lineHeight: 18,
    color: Colors.Label,
    backgroundColor: Colors.Grey,
  },
  node: { fontSize: 14, color: Colors.Label },
  boxes: { paddingHorizontal: 0, paddingBottom: 0 },
});
