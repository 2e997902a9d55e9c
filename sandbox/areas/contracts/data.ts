import { daysFromToday } from '../../dates';
import { createRandom } from '../../random';
import { projects } from '../../samples/cast';
import { type Bid, bidCategories } from '../bids/data';
import { subjects } from '../tenders/data';

/** How a contract can stand for its supplier, the steps that it has behind it then, and how many the first one has. */
export const contractStatuses = {
  CONFIRMING: { label: '待确认', passed: 0, share: 7 },
  CONFIRM_REJECTION: { label: '确认不通过', passed: 0, share: 2 },
  CONFIRMED: { label: '确认通过', passed: 1, share: 3 },
  SIGNING: { label: '签章中', passed: 1, share: 4 },
  SIGNATURE_COMPLETED: { label: '签章完成', passed: 2, share: 13 },
  ABOLISHED: { label: '已作废', passed: 1, share: 1 },
  TERMINATING: { label: '解除中', passed: 2, share: 1 },
  TERMINATED: { label: '已解除', passed: 3, share: 2 },
  ARCHIVED: { label: '已归档', passed: 4, share: 8 },
} as const;

export type ContractStatus = keyof typeof contractStatuses;

export type Contract = {
  sysNo: number;
  customNo: string;
  name: string;
  partyAName: string;
  projectName: string;
  /** In ten-thousands of yuan. */
  amount?: number;
  contractCategoryName: string;
  tenderName: string;
  status: ContractStatus;
  signType: string;
  signTypeName: string;
  signWay: 'ONLINE' | 'OFFLINE';
  /** When the purchaser asked for the confirmation. */
  askedAt: string;
  answeredAt?: string;
  note?: string;
  changelog: string | null;
  correlatedList: Contract[];
};

const categories = ['物资采购合同', '设备采购合同', '劳务分包合同', '专业分包合同', '专业服务合同', '租赁合同'];
const LONG_NAME =
  '深圳前海国际会议中心项目（T201-0092宗地）地下室、裙房及塔楼机电安装工程低压配电箱柜、母线槽及桥架采购合同（含三年维保服务）';
const CHANGE = '因设计变更，桥架防火等级由B1级调整为A级，合同金额相应增加；其余条款不变。';

const signTypes = {
  MAJOR_CONTRACT: { name: '主合同', ending: '' },
  CHANGE_CONTRACT: { name: '变更合同', ending: '变更协议' },
  SUPPLEMENTARY_CONTRACT: { name: '补充协议', ending: '补充协议' },
};
type SignType = keyof typeof signTypes;

/** The contracts of a supplier, the newest first. Those to be confirmed come from the tenders that it has won. */
export function createContracts(loginName: string, won: Bid[]) {
  const { between, pick, whole } = createRandom(`contracts ${loginName}`);
  const statuses = (Object.keys(contractStatuses) as ContractStatus[]).flatMap(status =>
    Array<ContractStatus>(contractStatuses[status].share).fill(status),
  );
  const awarded = won.values();
  let sysNo = 310_000;

  function write(status: ContractStatus, index: number, signType: SignType, depth = 0, mainTender = ''): Contract {
    const kind = index % categories.length;
    const project = projects[(index * 5) % projects.length];
    const bid = status === 'CONFIRMING' ? awarded.next().value : undefined;
    const { passed } = contractStatuses[status];
    const age = passed * 12 + (index % 20) + depth + 1;
    const invented = mainTender || project.name + pick(subjects[kind].names);
    const tenderName = bid?.title ?? invented;
    sysNo++;
    return {
      sysNo,
      customNo: `HT-${daysFromToday(-age).slice(0, 7).replace('-', '')}-${String(sysNo).slice(-4)}`,
      name: index === 2 && depth === 0 ? LONG_NAME : `${tenderName}合同${signTypes[signType].ending}`,
      partyAName: bid?.orgName ?? project.purchaser,
      projectName: bid?.projectName ?? project.name,
      amount: index % 11 === 10 ? undefined : Math.round(between(8, 900) * 100) / 100,
      contractCategoryName: categories[bid ? bidCategories.indexOf(bid.systemCategory) : kind],
      tenderName,
      status,
      signType,
      signTypeName: signTypes[signType].name,
      signWay: index % 4 === 3 ? 'OFFLINE' : 'ONLINE',
      askedAt: daysFromToday(-age - 1, `${whole(9, 17)}:20`),
      answeredAt: status === 'CONFIRMING' ? undefined : daysFromToday(-age, '10:05'),
      note: status === 'CONFIRM_REJECTION' ? '付款条件与中标通知书不一致，请修改后重新发起。' : undefined,
      changelog: signType === 'CHANGE_CONTRACT' ? CHANGE : null,
      correlatedList: correlatedWith(index, depth, tenderName),
    };
  }

  function correlatedWith(index: number, depth: number, tenderName: string): Contract[] {
    if (index % 5 !== 1 || depth > 2) return [];
    const change = write('SIGNATURE_COMPLETED', index, 'CHANGE_CONTRACT', depth + 1, tenderName);
    return depth > 0 ? [change] : [change, write('ARCHIVED', index, 'SUPPLEMENTARY_CONTRACT', depth + 3, tenderName)];
  }

  const contracts = (loginName === 'supplier' ? statuses : [])
    .map((_, index) => write(statuses[(index * 7) % statuses.length], index, 'MAJOR_CONTRACT'))
    .sort((a, b) => Date.parse(b.askedAt) - Date.parse(a.askedAt));

  return {
    contracts,
    find: (wanted: string) => withCorrelated(contracts).find(contract => String(contract.sysNo) === wanted),
  };
}

const withCorrelated = (contracts: Contract[]): Contract[] =>
  contracts.flatMap(contract => [contract, ...withCorrelated(contract.correlatedList)]);
