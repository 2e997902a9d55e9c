/*
 * Generates the sample contracts of a purchasing company from the projects it owns. Nearly every
 * property follows from the contract's index through a modulo, which spreads statuses, categories
 * and special cases evenly, while names and amounts are drawn at random. Some contracts carry
 * supplements, which the same function writes by calling itself one level deeper.
 */
import { daysFromToday } from '../../dates';
import { createRandom } from '../../random';
import { projects, suppliers } from '../../samples/cast';
import { subjects } from '../tenders/data';

export const purchaserStatuses = {
  PREPARATION: '编制中',
  UNDER_APPROVAL: '审批中',
  APPROVAL_FAILED: '审批不通过',
  CONFIRMING: '供应商确认中',
  CONFIRM_REJECTION: '供应商已驳回',
  SIGNING: '签章中',
  SIGNATURE_COMPLETED: '签章完成',
  TERMINATED: '已解除',
  ARCHIVED: '已归档',
} as const;

export type PurchaserStatus = keyof typeof purchaserStatuses;

export type PurchaserContract = {
  sysNo: number;
  customNo: string;
  name: string;
  partyAName: string;
  partyBName: string;
  projectName: string;
  tenderName: string;
  contractCategoryName: string;
  status: PurchaserStatus;
  amount: number;
  /** The generation of the purchasing system that it comes from. */
  source: 'CENTRALIZED_PURCHASING_V1' | 'CENTRALIZED_PURCHASING_V2';
  isFramework: boolean;
  /** How the contract's terms are explained to those who work with it. */
  disclosure?: { id: number; type: 'ONLINE_TEXT' | 'VIDEO_METTING'; confirmedAt?: string };
  /** Opens its papers. */
  password?: string;
  createdAt: string;
  /**
   * Supplements nested inside each other: the first holds the second in its own list.
   */
  correlatedList: PurchaserContract[];
};

const COUNT = 27;
/**
 * Shares its index with the tender subjects, so both lists have to keep the same order.
 */
const categories = ['物资采购合同', '设备采购合同', '劳务分包合同', '专业分包合同', '专业服务合同', '租赁合同'];
const LONG_NAME =
  '武汉光谷科创中心项目一期（A1、A2、A3地块）及配套地下车库、人防工程、室外管网与景观绿化工程热轧带肋钢筋采购框架协议';

/** The contracts of a purchasing company, the newest first. */
export function createPurchaserContracts(companyName: string) {
  const { between, pick } = createRandom('purchaser contracts');
  const own = projects.filter(({ purchaser }) => purchaser === companyName);
  const statuses = Object.keys(purchaserStatuses) as PurchaserStatus[];

  function write(index: number, depth = 0): PurchaserContract {
    const kind = index % categories.length;
    const project = own[index % own.length];
    const tenderName = project.name + pick(subjects[kind].names);
    // 4 and the 9 statuses share no factor, so 27 contracts give each status three times: index 0
    // is PREPARATION, 1 CONFIRM_REJECTION, 2 ARCHIVED. Supplements are always signed.
    const status = depth > 0 ? 'SIGNATURE_COMPLETED' : statuses[(index * 4) % statuses.length];
    const isSigned = status === 'SIGNATURE_COMPLETED' || status === 'ARCHIVED';
    // Supplements add 1,000 per level, so numbers stay unique as long as there are fewer than
    // 1,000 contracts. Contract 4 is 520004 and its supplements are 521004 and 522004. The last
    // four digits also end up in customNo.
    const sysNo = 520_000 + index + depth * 1_000;
    // Every fourth contract gets a chain of two supplements; the depth limit ends the recursion.
    return {
      sysNo,
      customNo: `CG-${daysFromToday(-index * 3)
        .slice(0, 7)
        .replace('-', '')}-${String(sysNo).slice(-4)}`,
      name: index === 0 && depth === 0 ? LONG_NAME : `${tenderName}合同${depth > 0 ? '补充协议' : ''}`,
      partyAName: companyName,
      partyBName: suppliers[index % suppliers.length].name,
      projectName: project.name,
      tenderName,
      contractCategoryName: categories[kind],
      status,
      amount: Math.round(between(8, 900) * 100) / 100,
      source: index % 3 === 2 && index > 2 ? 'CENTRALIZED_PURCHASING_V1' : 'CENTRALIZED_PURCHASING_V2',
      isFramework: index % 5 === 0,
      disclosure:
        isSigned && depth === 0
          ? {
              id: 90_000 + index,
              type: index % 4 === 3 ? 'VIDEO_METTING' : 'ONLINE_TEXT',
              confirmedAt: index % 9 === 6 ? daysFromToday(-1, '16:40') : undefined,
            }
          : undefined,
      password: index === 2 ? '2468' : undefined,
      createdAt: daysFromToday(-index * 3, '10:12'),
      correlatedList: index % 4 === 0 && depth < 2 ? [write(index, depth + 1)] : [],
    };
  }

  // A company without projects gets an empty list, since write needs at least one to pick from.
  return own.length > 0 ? Array.from({ length: COUNT }, (_, index) => write(index)) : [];
}
