import { Colors } from '../colors';
import type { TenderNode } from '../records';

export const TenderNodeCode = {
  /** Only tells a time. */
  moment: 1,
  announcement: 10,
  signUp: 30,
  qualification: 60,
  tenderFile: 80,
  /** The same, in the older system. */
  tenderFile2: 81,
  bid: 100,
  result: 120,
} as const;

type NodeKind = { success?: string; wait?: string; failure?: string; action?: string };

const tenderFile: NodeKind = { success: '已签收', action: '查看文件' };

const nodeKinds: Record<number, NodeKind | undefined> = {
  [TenderNodeCode.moment]: {},
  [TenderNodeCode.announcement]: { success: '已签收', action: '查看公告' },
  [TenderNodeCode.signUp]: { success: '已报名', action: '查看附件' },
  [TenderNodeCode.qualification]: { success: '资审通过', wait: '审核中', failure: '资审不通过', action: '查看备注' },
  [TenderNodeCode.tenderFile]: tenderFile,
  [TenderNodeCode.tenderFile2]: tenderFile,
  [TenderNodeCode.bid]: { success: '已投标', action: '我的投标文件' },
  [TenderNodeCode.result]: { success: '已中标', failure: '未中标', action: '请签收' },
};

/** A step of an unknown kind shows nothing but its dot. */
export const isKnown = ({ nodeCode }: TenderNode) => nodeKinds[nodeCode] !== undefined;

const withChangeNotices: number[] = [
  TenderNodeCode.announcement,
  TenderNodeCode.tenderFile,
  TenderNodeCode.tenderFile2,
];

/** Changes of other steps are told in a line, without a notice to open. */
export const hasChangeNotices = ({ nodeCode }: TenderNode) => withChangeNotices.includes(nodeCode);

const waits = ({ releasTimeStamp }: TenderNode) => releasTimeStamp === 0;
export const isPastDeadline = ({ deadLineStampBuffer }: TenderNode) => (deadLineStampBuffer ?? 0) < 0;
const isResultRead = ({ changeInfo }: TenderNode) => changeInfo?.[0]?.isRead === true;

export const tagColors = { done: Colors.InfoColor, passed: Colors.SuccessColor, failed: Colors.ErrorColor };

/** How the supplier stands in a step that the tender has come to. */
export function statusTagOf(node: TenderNode): { title?: string; color: string } | undefined {
  const { success, wait, failure } = nodeKinds[node.nodeCode] ?? {};
  if (!node.arrive) return undefined;

  switch (node.nodeCode) {
    case TenderNodeCode.qualification:
      if (node.tips) return undefined;
      if (waits(node)) return { title: wait, color: tagColors.done };
      break;
    case TenderNodeCode.result:
      // Whether the tender is won shows once the result has been signed for.
      if (!isResultRead(node)) return undefined;
      break;
    default:
      return node.success ? { title: success, color: tagColors.done } : undefined;
  }
  if (node.success) return { title: success, color: tagColors.passed };
  return node.success === false ? { title: failure, color: tagColors.failed } : undefined;
}

export type NodeAction =
  { kind: 'tips'; text: string } | { kind: 'sign'; title: string; disabled: boolean } | { kind: 'open'; title: string };

/** What stands at the end of a step's title. */
export function nodeActionOf(node: TenderNode, mayEnter: boolean): NodeAction | undefined {
  const { nodeCode, success, note, tips, hasSubmitAttachment } = node;
  const isQualification = nodeCode === TenderNodeCode.qualification;
  const isResult = nodeCode === TenderNodeCode.result;
  const hasOwnFiles = nodeCode === TenderNodeCode.signUp || nodeCode === TenderNodeCode.bid;

  if (!node.arrive || !mayEnter || waits(node)) return undefined;
  if (nodeCode === TenderNodeCode.bid && success === false) return undefined;
  if (hasOwnFiles && !hasSubmitAttachment) return undefined;
  if ((isQualification || isResult) && tips) return { kind: 'tips', text: tips };
  if (isResult && isResultRead(node)) return undefined;

  const action = isQualification && !note ? undefined : nodeKinds[nodeCode]?.action;
  if (!action) return undefined;
  if (success === false) {
    return { kind: 'sign', title: '请签收', disabled: isPastDeadline(node) && !isQualification };
  }
  return success ? { kind: 'open', title: action } : undefined;
}

/** A ring for what is done, a dot for what isn't; both grey where the supplier can't take part yet. */
export function dotOf(node: TenderNode, mayEnter: boolean): { isRing: boolean; isGrey: boolean } {
  if (!mayEnter || !node.arrive) return { isRing: false, isGrey: true };
  return {
    isRing: node.nodeCode === TenderNodeCode.result ? isResultRead(node) : node.success === true,
    isGrey: false,
  };
}

/** Whether a step belongs to an end of its own: the one after it only tells a time. The first step never does. */
export const isFollowedByMoment = (nodes: TenderNode[], position: number) =>
  position > 0 && nodes[position + 1]?.nodeCode === TenderNodeCode.moment;
