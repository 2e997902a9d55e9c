import { getDateFromToday, getTimeFromNow } from '../../dates';
import { createRandom } from '../../random';
import { type Project, projects } from '../../samples/companies';
import { getRegionName } from '../../samples/regions';
import { advanceStatus, type NextStatuses, setStatus, type WithStatusHistory } from '../../statuses';
import { type Tender, tenderCategories } from '../tenders/data';

/**
 * Statuses of a supplier's bid, from the invitation to the award. `node` is the code of the current progress step. The
 * other numbers are days relative to today.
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

export type Bid = WithStatusHistory<BidStatus> & {
  bidBasicInfoNo: string;
  /** Id in the older tender services. */
  oldSysNo: number;
  title: string;
  sourceType: 'V1' | 'V2' | 'ZHAOCAI';
  hasSignedUp: boolean;
  /** Whether the bid wins. Revealed by the result notice. */
  wins: boolean;
  systemCategory: string;
  orgName: string;
  projectName: string;
  areas: string[];
  /** Budget in yuan. */
  budget: number;
  publishTime: string;
  signUpEndDate?: string;
  tenderEndDate?: string;
  contact: { name: string; phone: string; email: string };
};

/** A won tender and the name of the winning company. */
export type Award = { bid: Bid; winner: string };

export const bidCategories = ['物资采购', '设备采购', '劳务分包', '专业分包', '专业服务', '租赁服务'];

/** Number of the first supplier's sample bids by status. */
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

const DAY = 86_400_000;
const LONG_SUBJECT =
  '（T201-0092宗地）地下室、裙房及塔楼机电安装工程所需低压配电箱柜、母线槽及桥架集中采购（第二次公告）';
const manyAreas = ['420100', '430100', '440100', '450100', '150100'];

export type BidStore = ReturnType<typeof createBids>;

type Owner = { user: { companyId: number; name: string; mobile: string; email: string } };

/** Selects every third public tender whose registration is still open in two days. */
const selectFollowed = (tenders: Tender[]) =>
  tenders
    .filter(({ signUpEndDate = '' }) => Date.parse(signUpEndDate) > Date.now() + 2 * DAY)
    .filter((_, index) => index % 3 === 0);

/** Creates the sample bids of a supplier, the newest first. */
export function createBids({ user }: Owner, count: number, tenders: Tender[]) {
  const { pick, whole } = createRandom('bids');
  const contact = { name: user.name, phone: user.mobile, email: user.email };
  const statuses = shares.flatMap(([status, share]) => Array<BidStatus>(share).fill(status));
  const followedTenders = selectFollowed(tenders).values();

  /** Creates the supplier's bid for a public tender. */
  const createBid = ({ tenderCode, tenderId, type, ...tender }: Tender, status: BidStatus): Bid => ({
    bidBasicInfoNo: tenderCode,
    oldSysNo: tenderId,
    title: tender.name,
    sourceType: 'V2',
    status,
    hasSignedUp: false,
    wins: true,
    systemCategory: bidCategories[type],
    orgName: tender.tenderCompanyName,
    projectName: projects.find(({ name }) => tender.name.startsWith(name))?.name ?? '',
    areas: tender.areaCodes.map(getRegionName),
    // Some public tenders don't state an amount.
    budget: tender.amount ?? 6_000_000,
    publishTime: tender.publishDate,
    signUpEndDate: tender.signUpEndDate,
    contact: { ...contact },
  });

  const bids = Array.from({ length: count }, (_, index): Bid => {
    const status = statuses[(index * 11) % statuses.length];
    const isOpen = status === 'INVITED' || status === 'CAN_REGISTER';
    const tender = isOpen && followedTenders.next().value;
    const service = index % 5 === 3 ? 'V1' : 'V2';
    if (tender) {
      const hasSignedUp = status === 'CAN_REGISTER' && index % 9 !== 4;
      return { ...createBid(tender, status), hasSignedUp, sourceType: service };
    }

    const kind = index % bidCategories.length;
    const project = projects[(index * 9) % projects.length];
    const { published, signUpEnd, tenderEnd } = { tenderEnd: undefined, ...bidStatuses[status] };
    const day = published - (index % 3);
    const hour = String(whole(9, 17)).padStart(2, '0');
    const year = getDateFromToday(day).slice(0, 4);

    return {
      bidBasicInfoNo: `${tenderCategories[kind].letters}-${year}-${String(index + 901).padStart(4, '0')}`,
      oldSysNo: 660_000 + index,
      title: project.name + (index === 19 ? LONG_SUBJECT : pick(tenderCategories[kind].names)),
      sourceType: index % 14 === 9 ? 'ZHAOCAI' : service,
      status,
      hasSignedUp: true,
      wins: status === 'WON' || (status !== 'LOST' && index % 3 !== 0),
      systemCategory: bidCategories[kind],
      orgName: project.purchaser,
      projectName: project.name,
      areas: getAreas(project, index),
      budget: (400 + ((index * 37) % 500)) * 10_000,
      publishTime: getDateFromToday(day, `${hour}:30`),
      signUpEndDate: getDateFromToday(signUpEnd, '17:00'),
      tenderEndDate: tenderEnd && getDateFromToday(tenderEnd, '09:30'),
      contact: { ...contact },
    };
  }).sort((a, b) => b.publishTime.localeCompare(a.publishTime));

  const findTender = (bidBasicInfoNo?: string) => tenders.find(({ tenderCode }) => tenderCode === bidBasicInfoNo);
  const findOwn = (bidBasicInfoNo?: string) => bids.find(bid => bid.bidBasicInfoNo === bidBasicInfoNo);

  return {
    bids,
    /**
     * Finds a bid by its tender number. If the tender is public and the supplier has no bid for it yet, creates one.
     */
    open(bidBasicInfoNo?: string) {
      const tender = findTender(bidBasicInfoNo);
      if (tender && !findOwn(bidBasicInfoNo)) bids.unshift(createBid(tender, 'INVITED'));
      return findOwn(bidBasicInfoNo);
    },
    findByOldNo: (oldSysNo?: number | string) => bids.find(bid => String(bid.oldSysNo) === String(oldSysNo)),

    /** Advances a bid to the next status that is reached outside the app. Returns the new status. */
    proceed(bidBasicInfoNo: string) {
      const bid = findOwn(bidBasicInfoNo);
      const next = bid && advanceStatus(bid, nextStatuses);
      if (!next) return;
      const tender = findTender(bidBasicInfoNo);
      if (next === 'FILE_RELEASED') bid.tenderEndDate ??= tender?.tenderEndDate;
      const deadline = closedDeadlines[next];
      const now = getTimeFromNow(0);
      for (const each of [bid, tender]) {
        if (deadline && each && (each[deadline] ?? '') > now) each[deadline] = now;
      }
      return next;
    },
  };
}

function getAreas({ city }: Project, index: number) {
  const codes = index % 8 === 2 ? manyAreas : index % 4 === 1 ? [city, '420100'] : [city];
  return [...new Set(codes.map(getRegionName))];
}

/** Next status after the supplier has signed for a document. */
const afterSigning: Partial<Record<BidStatus, (bid: Bid) => BidStatus>> = {
  INVITED: () => 'CAN_REGISTER',
  FILE_RELEASED: () => 'WAITING_FOR_TENDER',
  RESULT_RELEASED: ({ wins }) => (wins ? 'WON' : 'LOST'),
};

/** Signs for the document of a progress step. Returns false if there was nothing to sign for. */
export function signForDocument(bid: Bid, node: number) {
  const next = afterSigning[bid.status];
  if (!next || bidStatuses[bid.status].node !== node) return false;
  setStatus(bid, next(bid));
  return true;
}

/** Next status for steps outside the app: the purchaser's, and those that suppliers take on a computer. */
const nextStatuses: NextStatuses<BidStatus> = {
  CAN_REGISTER: 'IN_REVIEW',
  IN_REVIEW: 'FILE_RELEASED',
  WAITING_FOR_TENDER: 'BID_SUBMITTED',
  PRICE_ADJUSTMENT: 'BID_SUBMITTED',
  BID_SUBMITTED: 'RESULT_RELEASED',
};

/** Deadline that ends early when the purchaser advances a bid to this status. */
const closedDeadlines: Partial<Record<BidStatus, 'signUpEndDate' | 'tenderEndDate'>> = {
  IN_REVIEW: 'signUpEndDate',
  RESULT_RELEASED: 'tenderEndDate',
};
