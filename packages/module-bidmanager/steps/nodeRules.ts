import { Colors } from '../colors';
import type { TenderNode } from '../records';

export const TenderNodeCode = {
  /** Step that only displays a time. */
  moment: 1,
  announcement: 10,
  signUp: 30,
  qualification: 60,
  tenderFile: 80,
  /** Tender file in the older purchasing system. */
  tenderFile2: 81,
  bid: 100,
  result: 120,
} as const;

type NodeLabels = { success?: string; wait?: string; failure?: string; action?: string };

const tenderFile: NodeLabels = { success: '已签收', action: '查看文件' };

const nodeLabels: Record<number, NodeLabels | undefined> = {
  [TenderNodeCode.moment]: {},
  [TenderNodeCode.announcement]: { success: '已签收', action: '查看公告' },
  [TenderNodeCode.signUp]: { success: '已报名', action: '查看附件' },
  [TenderNodeCode.qualification]: { success: '资审通过', wait: '审核中', failure: '资审不通过', action: '查看备注' },
  [TenderNodeCode.tenderFile]: tenderFile,
  [TenderNodeCode.tenderFile2]: tenderFile,
  [TenderNodeCode.bid]: { success: '已投标', action: '我的投标文件' },
  [TenderNodeCode.result]: { success: '已中标', failure: '未中标', action: '请签收' },
};

/** Whether the app knows this type of step. Unknown steps are rendered only as a dot. */
export const isKnownTenderStep = ({ nodeCode }: TenderNode) => nodeLabels[nodeCode] !== undefined;

const nodesWithNotices: number[] = [TenderNodeCode.announcement, TenderNodeCode.tenderFile, TenderNodeCode.tenderFile2];

/** Whether the changes of a step have a notice that can be opened. Other steps only list their changes. */
export const canOpenStepChangeNotices = ({ nodeCode }: TenderNode) => nodesWithNotices.includes(nodeCode);

const isAwaitingRelease = ({ releasTimeStamp }: TenderNode) => releasTimeStamp === 0;
export const isPastDeadline = ({ deadLineStampBuffer }: TenderNode) => (deadLineStampBuffer ?? 0) < 0;
const isResultRead = ({ changeInfo }: TenderNode) => changeInfo?.[0]?.isRead === true;

export const stepTagColors = { done: Colors.InfoColor, passed: Colors.SuccessColor, failed: Colors.ErrorColor };

/** Returns the tag with the supplier's status in a step, or undefined if the tender hasn't reached the step. */
export function getStepStatusTag(node: TenderNode): { title?: string; color: string } | undefined {
  const { success, wait, failure } = nodeLabels[node.nodeCode] ?? {};
  if (!node.arrive) return undefined;

  switch (node.nodeCode) {
    case TenderNodeCode.qualification:
      if (node.tips) return undefined;
      if (isAwaitingRelease(node)) return { title: wait, color: stepTagColors.done };
      break;
    case TenderNodeCode.result:
      // Hides whether the supplier has won until the result has been acknowledged.
      if (!isResultRead(node)) return undefined;
      break;
    default:
      return node.success ? { title: success, color: stepTagColors.done } : undefined;
  }
  if (node.success) return { title: success, color: stepTagColors.passed };
  return node.success === false ? { title: failure, color: stepTagColors.failed } : undefined;
}

export type StepAction =
  { kind: 'tips'; text: string } | { kind: 'sign'; title: string; disabled: boolean } | { kind: 'open'; title: string };

/** Returns the button or hint to display next to a step's title. */
export function getTenderStepAction(node: TenderNode, canParticipate: boolean): StepAction | undefined {
  const { nodeCode, success, note, tips, hasSubmitAttachment } = node;
  const isQualification = nodeCode === TenderNodeCode.qualification;
  const isResult = nodeCode === TenderNodeCode.result;
  const hasOwnFiles = nodeCode === TenderNodeCode.signUp || nodeCode === TenderNodeCode.bid;

  if (!node.arrive || !canParticipate || isAwaitingRelease(node)) return undefined;
  if (nodeCode === TenderNodeCode.bid && success === false) return undefined;
  if (hasOwnFiles && !hasSubmitAttachment) return undefined;
  if ((isQualification || isResult) && tips) return { kind: 'tips', text: tips };
  if (isResult && isResultRead(node)) return undefined;

  const action = isQualification && !note ? undefined : nodeLabels[nodeCode]?.action;
  if (!action) return undefined;
  if (success === false) {
    return { kind: 'sign', title: '请签收', disabled: isPastDeadline(node) && !isQualification };
  }
  return success ? { kind: 'open', title: action } : undefined;
}

/**
 * Returns how to mark a step in the timeline: a ring if the step is completed, otherwise a dot. The dot is gray if the
 * tender hasn't reached the step or the supplier can't take part.
 */
export function getStepMarker(node: TenderNode, canParticipate: boolean): { isRing: boolean; isGrey: boolean } {
  if (!canParticipate || !node.arrive) return { isRing: false, isGrey: true };
  return {
    isRing: node.nodeCode === TenderNodeCode.result ? isResultRead(node) : node.success === true,
    isGrey: false,
  };
}

/**
 * Whether the next step only displays a time, which means that this step has ended. Always false for the first step.
 */
export const hasTenderStepEnded = (nodes: TenderNode[], position: number) =>
  position > 0 && nodes[position + 1]?.nodeCode === TenderNodeCode.moment;
