import { daysAfter, toSecond } from '../../dates';
import type { Moving } from '../../moves';

/** How a contract can stand, in the words of each side, and the steps that it has behind it then. */
export const contractStatuses = {
  PREPARATION: { purchaser: '编制中', passed: 0 },
  UNDER_APPROVAL: { purchaser: '审批中', passed: 0 },
  APPROVAL_FAILED: { purchaser: '审批不通过', passed: 0 },
  CONFIRMING: { purchaser: '供应商确认中', supplier: '待确认', passed: 0 },
  CONFIRM_REJECTION: { purchaser: '供应商已驳回', supplier: '确认不通过', passed: 0 },
  CONFIRMED: { purchaser: '供应商已确认', supplier: '确认通过', passed: 1 },
  SIGNING: { purchaser: '签章中', supplier: '签章中', passed: 1 },
  SIGNATURE_COMPLETED: { purchaser: '签章完成', supplier: '签章完成', passed: 2 },
  ABOLISHED: { purchaser: '已作废', supplier: '已作废', passed: 1 },
  TERMINATING: { purchaser: '解除中', supplier: '解除中', passed: 2 },
  TERMINATED: { purchaser: '已解除', supplier: '已解除', passed: 3 },
  ARCHIVED: { purchaser: '已归档', supplier: '已归档', passed: 4 },
} satisfies Record<string, { purchaser: string; supplier?: string; passed: number }>;

export type ContractStatus = keyof typeof contractStatuses;

const signTypes = {
  MAJOR_CONTRACT: { name: '主合同', ending: '' },
  CHANGE_CONTRACT: { name: '变更合同', ending: '变更协议' },
  SUPPLEMENTARY_CONTRACT: { name: '补充协议', ending: '补充协议' },
};

export type Contract = Moving<ContractStatus> & {
  sysNo: number;
  customNo: string;
  name: string;
  partyAName: string;
  partyBName: string;
  projectName: string;
  /** In ten-thousands of yuan. */
  amount?: number;
  contractCategoryName: string;
  /** Of the tender that it came of, where that is known. */
  tenderNo?: string;
  tenderName: string;
  signType: keyof typeof signTypes;
  signTypeName: string;
  signWay: 'ONLINE' | 'OFFLINE';
  /** When the purchaser asked for the confirmation. */
  askedAt: string;
  answeredAt?: string;
  note?: string;
  changelog: string | null;
  /** Which generation of the purchasing system it comes from. */
  source: 'CENTRALIZED_PURCHASING_V1' | 'CENTRALIZED_PURCHASING_V2';
  isFramework: boolean;
  /** How the terms are explained to the purchaser's staff, and when who has confirmed that, by login name. */
  disclosure?: { id: number; type: 'ONLINE_TEXT' | 'VIDEO_METTING'; confirmedAt: Record<string, string | undefined> };
  /** Opens the papers on the purchaser's side. */
  password?: string;
  correlatedList: Contract[];
};

const categories = ['物资采购合同', '设备采购合同', '劳务分包合同', '专业分包合同', '专业服务合同', '租赁合同'];
const CHANGE = '因设计变更，桥架防火等级由B1级调整为A级，合同金额相应增加；其余条款不变。';

/** What a contract is written from; `kind` is that of its tender. */
export type Terms = Partial<Contract> &
  Pick<Contract, 'partyAName' | 'partyBName' | 'projectName' | 'tenderName' | 'askedAt'> & { kind: number };

export function writeContract(sysNo: number, { kind, ...terms }: Terms): Contract {
  const { askedAt, tenderName, signType = 'MAJOR_CONTRACT' } = terms;
  const { name, ending } = signTypes[signType];
  return {
    sysNo,
    customNo: `HT-${askedAt.slice(0, 7).replace('-', '')}-${String(sysNo).slice(-4)}`,
    name: `${tenderName}合同${ending}`,
    contractCategoryName: categories[kind],
    status: 'CONFIRMING',
    signType,
    signTypeName: name,
    signWay: 'ONLINE',
    changelog: signType === 'CHANGE_CONTRACT' ? CHANGE : null,
    source: 'CENTRALIZED_PURCHASING_V2',
    isFramework: false,
    correlatedList: [],
    ...terms,
  };
}

const SIGNING_AFTER = 3;
const SIGNED_AFTER = 4;
export const signingBegunAt = ({ reached, askedAt }: Contract) => reached?.SIGNING ?? daysAfter(askedAt, SIGNING_AFTER);
export const signedAt = ({ reached, askedAt }: Contract) =>
  reached?.SIGNATURE_COMPLETED ?? daysAfter(askedAt, SIGNED_AFTER);

/** The dates that both sides read. */
export const termsOf = (contract: Contract) => ({
  effectiveStartTime: toSecond(daysAfter(contract.askedAt, 5)),
  effectiveEndTime: toSecond(daysAfter(contract.askedAt, 370)),
  signTime: contractStatuses[contract.status].passed > 1 ? toSecond(signedAt(contract)) : undefined,
});

/** Also among what was agreed upon later. */
export const find = (contracts: Contract[], sysNo: unknown): Contract | undefined =>
  contracts.find(contract => String(contract.sysNo) === String(sysNo)) ??
  contracts.map(({ correlatedList }) => find(correlatedList, sysNo)).find(Boolean);
