import { BEXMONT_AUTH_TYPE, ContractNodeEnum } from '@pelloq/records/contract-codes';
import type { ContractDetailRecord, ContractProcessNode } from '../records';

export type StepStatus = 'wait' | 'process' | 'finish';

/** What a step offers: an answer to the purchaser, the signing in another place, or only a word about it. */
export type StepAction =
  | { kind: 'confirm' | 'reject'; title: string }
  | { kind: 'sign' | 'viewSignature'; title: string; note?: string; signatureNo: string }
  | { kind: 'hint'; title: string };

export type ContractStepItem = {
  nodeTitle?: string;
  description: string[];
  nodeStatus: StepStatus;
  actions: StepAction[];
};

/** Who looks at the contract. */
type Viewer = { appName: 'merridan' | 'tandrel'; companyId?: string | number };

/** The kit draws a ring for "process", which stands for what is done, and a dot for "finish". */
const dots: Record<string, StepStatus> = { INITIALIZATION: 'wait', PROGRESSING: 'finish', FINISH: 'process' };

export const parseProcessData = (process: ContractProcessNode[], contract: ContractDetailRecord, viewer: Viewer) =>
  process.map((node): ContractStepItem => {
    const nodeStatus = dots[node.status ?? ''] ?? 'wait';
    const items = node.itemList?.map(({ time, itemName = '' }) => (time ? `${time} ${itemName}` : itemName)) ?? [];
    const remark = remarkOf(node, contract, nodeStatus);
    return {
      nodeTitle: node.nodeName,
      description: remark ? [...items, `备注: ${remark}`] : items,
      nodeStatus,
      actions: actionsOf(node, contract, viewer),
    };
  });

function remarkOf({ node, note }: ContractProcessNode, { status }: ContractDetailRecord, dot: StepStatus) {
  const isAnswered = node === ContractNodeEnum.CONFIRMATION && status !== 'CONFIRMING' && dot !== 'wait';
  return note || (isAnswered ? '无' : undefined);
}

function actionsOf({ node }: ContractProcessNode, contract: ContractDetailRecord, viewer: Viewer): StepAction[] {
  if (node === ContractNodeEnum.CONFIRMATION && contract.status === 'CONFIRMING') {
    return [
      { kind: 'confirm', title: '确认' },
      { kind: 'reject', title: '驳回' },
    ];
  }
  const signing = signingOf(node, contract);
  if (!signing || contract.signWay !== 'ONLINE') return [];
  if (viewer.appName === 'tandrel') return signatureActions(signing, contract, viewer);
  return contract.status === signing.status ? [{ kind: 'hint', title: '请至<工作台-签章>进行签署' }] : [];
}

type Signing = { signatureNo: string; status: string; right: BEXMONT_AUTH_TYPE };

function signingOf(
  node: ContractProcessNode['node'],
  { originalContractSignatureNo: original, terminatedContractSignatureNo: terminated }: ContractDetailRecord,
): Signing | undefined {
  if (node === ContractNodeEnum.SIGNATURE && original) {
    return { signatureNo: original, status: 'SIGNING', right: BEXMONT_AUTH_TYPE.COMPLETE_SIGNATURE };
  }
  if (node === ContractNodeEnum.TERMINATION && terminated) {
    return { signatureNo: terminated, status: 'TERMINATING', right: BEXMONT_AUTH_TYPE.TERMINATED_CONTRACT };
  }
}

/** The sibling app has a place to sign in, for those who have the right. */
function signatureActions(
  { signatureNo, right }: Signing,
  { bexmontAuthInfos }: ContractDetailRecord,
  { companyId }: Viewer,
): StepAction[] {
  const rights = bexmontAuthInfos?.find(
    ({ bexmontCompanyId, bexmontAuth }) => bexmontAuth === right && Number(bexmontCompanyId) === Number(companyId),
  );
  if (rights?.havePermissionSign) {
    return [{ kind: 'sign', title: '去签署', note: '仅支持手机证书签署', signatureNo }];
  }
  return rights?.havePermissionView ? [{ kind: 'viewSignature', title: '去查看', signatureNo }] : [];
}

/** The first step that waits, or else the last one. */
export function currentStep(steps: ContractStepItem[]) {
  const waiting = steps.findIndex(({ nodeStatus }) => nodeStatus === 'wait');
  return waiting < 0 ? steps.length - 1 : waiting;
}
