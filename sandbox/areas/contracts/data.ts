import { addDays, formatToSeconds } from '../../dates';
import type { WithStatusHistory } from '../../statuses';

/**
 * Contract statuses with their labels for purchasers and suppliers. `passed` is the number of completed progress steps.
 */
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

export type Contract = WithStatusHistory<ContractStatus> & {
  sysNo: number;
  customNo: string;
  name: string;
  partyAName: string;
  partyBName: string;
  projectName: string;
  /** Amount in units of 10,000 yuan. */
  amount?: number;
  contractCategoryName: string;
  /** Number of the tender that led to the contract, if known. */
  tenderNo?: string;
  tenderName: string;
  signType: keyof typeof signTypes;
  signTypeName: string;
  signWay: 'ONLINE' | 'OFFLINE';
  /** When the purchaser requested the supplier's confirmation. */
  askedAt: string;
  answeredAt?: string;
  note?: string;
  changelog: string | null;
  /** Version of the purchasing system that the contract comes from. */
  source: 'CENTRALIZED_PURCHASING_V1' | 'CENTRALIZED_PURCHASING_V2';
  isFramework: boolean;
  /**
   * Explanation of the contract terms for the purchaser's staff. `confirmedAt` holds the time of each user's
   * confirmation by login name.
   */
  disclosure?: { id: number; type: 'ONLINE_TEXT' | 'VIDEO_METTING'; confirmedAt: Record<string, string | undefined> };
  /** Password for opening the contract's attachments on the purchaser's side. */
  password?: string;
  correlatedList: Contract[];
};

const categories = ['物资采购合同', '设备采购合同', '劳务分包合同', '专业分包合同', '专业服务合同', '租赁合同'];
const CHANGE = '因设计变更，桥架防火等级由B1级调整为A级，合同金额相应增加；其余条款不变。';

/** Fields for creating a contract. `kind` is the index of the tender's category. */
export type ContractInput = Partial<Contract> &
  Pick<Contract, 'partyAName' | 'partyBName' | 'projectName' | 'tenderName' | 'askedAt'> & { kind: number };

export function createContract(sysNo: number, { kind, ...terms }: ContractInput): Contract {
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
export const getSigningStartTime = ({ reached, askedAt }: Contract) =>
  reached?.SIGNING ?? addDays(askedAt, SIGNING_AFTER);
export const getSignedTime = ({ reached, askedAt }: Contract) =>
  reached?.SIGNATURE_COMPLETED ?? addDays(askedAt, SIGNED_AFTER);

/** Returns the dates that both purchaser and supplier see. */
export const getContractDates = (contract: Contract) => ({
  effectiveStartTime: formatToSeconds(addDays(contract.askedAt, 5)),
  effectiveEndTime: formatToSeconds(addDays(contract.askedAt, 370)),
  signTime: contractStatuses[contract.status].passed > 1 ? formatToSeconds(getSignedTime(contract)) : undefined,
});

/** Finds a contract by id, including its supplements and changes. */
export const findContract = (contracts: Contract[], sysNo: unknown): Contract | undefined =>
  contracts.find(contract => String(contract.sysNo) === String(sysNo)) ??
  contracts.map(({ correlatedList }) => findContract(correlatedList, sysNo)).find(Boolean);
