import { daysFromToday } from '../../dates';
import { createRandom } from '../../random';
import { type Project, projects } from '../../samples/cast';
import { regionNamed } from '../../samples/regions';
import { subjects, type Tender } from '../tenders/data';

/**
 * What a supplier goes through with a tender, from the invitation to the award. `node` is the step of the progress
 * that is reached then; the days count from today.
 */
export const bidStatuses = {
  INVITED: { label: '公告待签收', node: 10, published: -2, signUpEnd: 6 },
  CAN_REGISTER: { label: '报名中', node: 30, published: -3, signUpEnd: 3 },
  IN_REVIEW: { label: '资审中', node: 60, published: -8, signUpEnd: -1 },
  FILE_RELEASED: { label: '文件待签收', node: 80, published: -11, signUpEnd: -5, tenderEnd: 9 },
  WAITING_FOR_TENDER: { label: '待投标', node: 100, published: -14, signUpEnd: -8, tenderEnd: 4 },
  BID_SUBMITTED: { label: '已投标', node: 100, published: -18, signUpEnd: -12, tenderEnd: 1 },
  PRICE_ADJUSTMENT: { label: '调价中', node: 100, published: -24, signUpEnd: -18, tenderEnd: 2 },
  RESULT_RELEASED: { label: '结果待签收', node: 120, published: -25, signUpEnd: -19, tenderEnd: -4 },
  WON: { label: '已中标', node: 120, published: -52, signUpEnd: -46, tenderEnd: -28 },
  LOST: { label: '未中标', node: 120, published: -61, signUpEnd: -55, tenderEnd: -37 },
} as const;

export type BidStatus = keyof typeof bidStatuses;

export type Bid = {
  bidBasicInfoNo: string;
  /** Its key in the older tender services. */
  oldSysNo: number;
  title: string;
  sourceType: 'V1' | 'V2' | 'ZHAOCAI';
  status: BidStatus;
  /** Told by the result notice. */
  wins: boolean;
  systemCategory: string;
  orgName: string;
  projectName: string;
  areas: string[];
  publishTime: string;
  signUpEndDate?: string;
  tenderEndDate?: string;
  contact: { name: string; phone: string; email: string };
};

export const bidCategories = ['物资采购', '设备采购', '劳务分包', '专业分包', '专业服务', '租赁服务'];

/** How many tenders of each status the first supplier has. */
const shares: [BidStatus, number][] = [
  ['INVITED', 4],
  ['CAN_REGISTER', 6],
  ['IN_REVIEW', 3],
  ['FILE_RELEASED', 3],
  ['WAITING_FOR_TENDER', 7],
  ['BID_SUBMITTED', 6],
  ['PRICE_ADJUSTMENT', 3],
  ['RESULT_RELEASED', 4],
  ['WON', 7],
  ['LOST', 5],
];

const LONG_TITLE =
  '深圳前海国际会议中心项目（T201-0092宗地）地下室、裙房及塔楼机电安装工程所需低压配电箱柜、母线槽及桥架集中采购（第二次公告）';
const manyAreas = ['420100', '430100', '440100', '450100', '150100'];

export type BidStore = ReturnType<typeof createBids>;

type Owner = { user: { companyId: number; name: string; mobile: string; email: string } };

/** The tenders that a supplier takes part in, the newest first. */
export function createBids({ user }: Owner, count: number, tenders: Tender[]) {
  const { pick, whole } = createRandom(`bids ${user.companyId}`);
  const contact = { name: user.name, phone: user.mobile, email: user.email };
  const statuses = shares.flatMap(([status, share]) => Array<BidStatus>(share).fill(status));

  const bids = Array.from({ length: count }, (_, index): Bid => {
    const status = statuses[(index * 11) % statuses.length];
    const kind = index % bidCategories.length;
    const project = projects[(index * 7) % projects.length];
    const { published, signUpEnd, tenderEnd } = { tenderEnd: undefined, ...bidStatuses[status] };
    const day = published - (index % 3);
    const hour = String(whole(9, 17)).padStart(2, '0');

    return {
      bidBasicInfoNo: `ZB${daysFromToday(day).slice(0, 10).replaceAll('-', '')}${String(index + 1).padStart(4, '0')}`,
      oldSysNo: 660_000 + index,
      title: status === 'CAN_REGISTER' && index < 10 ? LONG_TITLE : project.name + pick(subjects[kind].names),
      sourceType: index % 14 === 9 ? 'ZHAOCAI' : index % 5 === 3 ? 'V1' : 'V2',
      status,
      wins: status === 'WON' || (status !== 'LOST' && index % 3 !== 0),
      systemCategory: bidCategories[kind],
      orgName: project.purchaser,
      projectName: project.name,
      areas: areasOf(project, index),
      publishTime: daysFromToday(day, `${hour}:30`),
      signUpEndDate: daysFromToday(signUpEnd, '17:00'),
      tenderEndDate: tenderEnd && daysFromToday(tenderEnd, '09:30'),
      contact: { ...contact },
    };
  }).sort((a, b) => b.publishTime.localeCompare(a.publishTime));

  /** A public tender that the supplier signs up for becomes one of its own. */
  function enrol({ tenderCode, tenderId, name, type, tenderCompanyName, areaCodes, ...tender }: Tender) {
    const bid: Bid = {
      bidBasicInfoNo: tenderCode,
      oldSysNo: tenderId,
      title: name,
      sourceType: 'V2',
      status: 'INVITED',
      wins: true,
      systemCategory: bidCategories[type],
      orgName: tenderCompanyName,
      projectName: projects.find(project => name.startsWith(project.name))?.name ?? '',
      areas: areaCodes.map(regionNamed),
      publishTime: tender.publishDate,
      signUpEndDate: tender.signUpEndDate,
      contact: { ...contact },
    };
    bids.unshift(bid);
    return bid;
  }

  return {
    bids,
    find(bidBasicInfoNo?: string) {
      const tender = tenders.find(({ tenderCode }) => tenderCode === bidBasicInfoNo);
      return bids.find(bid => bid.bidBasicInfoNo === bidBasicInfoNo) ?? (tender && enrol(tender));
    },
    findOld: (oldSysNo?: number | string) => bids.find(bid => String(bid.oldSysNo) === String(oldSysNo)),
  };
}

function areasOf({ city }: Project, index: number) {
  const codes = index % 8 === 2 ? manyAreas : index % 4 === 1 ? [city, '420100'] : [city];
  return [...new Set(codes.map(regionNamed))];
}

/** Signing for a paper leads to the next step. */
const afterSigning: Partial<Record<BidStatus, (bid: Bid) => BidStatus>> = {
  INVITED: () => 'CAN_REGISTER',
  FILE_RELEASED: () => 'WAITING_FOR_TENDER',
  RESULT_RELEASED: ({ wins }) => (wins ? 'WON' : 'LOST'),
};

/** Whether there was the node's paper to sign for. */
export function signFor(bid: Bid, node: number) {
  const next = afterSigning[bid.status];
  if (!next || bidStatuses[bid.status].node !== node) return false;
  bid.status = next(bid);
  return true;
}
