import { BEXMONT_AUTH_TYPE, ContractNodeEnum } from '@pelloq/records/contract-codes';
import type { ContractDetailRecord, ContractProcessNode } from '../records';

export type StepStatus = 'wait' | 'process' | 'finish';

/**
 * Button or hint next to a contract step: confirm or reject the contract, open its signature on another screen, or only
 * a hint.
 */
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

/** App and company that the contract is displayed for. */
type Viewer = { appName: 'merridan' | 'tandrel'; companyId?: string | number };

/**
 * Statuses for the `Steps` component by the service's status. The names look swapped on purpose, because the component
 * renders "process" as a ring, which marks finished steps.
 */
const stepStatuses: Record<string, StepStatus> = { INITIALIZATION: 'wait', PROGRESSING: 'finish', FINISH: 'process' };

export const parseProcessData = (process: ContractProcessNode[], contract: ContractDetailRecord, viewer: Viewer) =>
  process.map((node): ContractStepItem => {
    const nodeStatus = stepStatuses[node.status ?? ''] ?? 'wait';
    const items = node.itemList?.map(({ time, itemName = '' }) => (time ? `${time} ${itemName}` : itemName)) ?? [];
    const remark = getRemark(node, contract, nodeStatus);
    return {
      nodeTitle: node.nodeName,
      description: remark ? [...items, `备注: ${remark}`] : items,
      nodeStatus,
      actions: getActions(node, contract, viewer),
    };
  });

function getRemark({ node, note }: ContractProcessNode, { status }: ContractDetailRecord, stepStatus: StepStatus) {
  const isDecided = node === ContractNodeEnum.CONFIRMATION && status !== 'CONFIRMING' && stepStatus !== 'wait';
  return note || (isDecided ? '无' : undefined);
}

function getActions({ node }: ContractProcessNode, contract: ContractDetailRecord, viewer: Viewer): StepAction[] {
  if (node === ContractNodeEnum.CONFIRMATION && contract.status === 'CONFIRMING') {
    return [
      { kind: 'confirm', title: '确认' },
      { kind: 'reject', title: '驳回' },
    ];
  }
  const signature = getSignature(node, contract);
  if (!signature || contract.signWay !== 'ONLINE') return [];
  if (viewer.appName === 'tandrel') return getSignatureActions(signature, contract, viewer);
  return contract.status === signature.status ? [{ kind: 'hint', title: '请至<工作台-签章>进行签署' }] : [];
}

type Signature = { signatureNo: string; status: string; right: BEXMONT_AUTH_TYPE };

function getSignature(
  node: ContractProcessNode['node'],
  { originalContractSignatureNo: original, terminatedContractSignatureNo: terminated }: ContractDetailRecord,
): Signature | undefined {
  if (node === ContractNodeEnum.SIGNATURE && original) {
    return { signatureNo: original, status: 'SIGNING', right: BEXMONT_AUTH_TYPE.COMPLETE_SIGNATURE };
  }
  if (node === ContractNodeEnum.TERMINATION && terminated) {
    return { signatureNo: terminated, status: 'TERMINATING', right: BEXMONT_AUTH_TYPE.TERMINATED_CONTRACT };
  }
}

/** Returns the signature actions for the Tandrel app, where users with the permission can sign contracts. */
function getSignatureActions(
  { signatureNo, right }: Signature,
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

/** Returns the index of the first step that hasn't started, or of the last step if all have. */
export function getCurrentStepIndex(steps: ContractStepItem[]) {
  const waiting = steps.findIndex(({ nodeStatus }) => nodeStatus === 'wait');
  return waiting < 0 ? steps.length - 1 : waiting;
}
