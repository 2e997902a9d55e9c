import { splitStatuses } from '@pelloq/records/status-tabs';
import type { BidStatus } from '../routes';

export const ALL = 'ALL';

/** The statuses that have a tab of their own, and after them the one whose tab stands for all others. */
const tabCodes = [ALL, 'WAITING_FOR_TENDER', 'CAN_REGISTER', 'PRICE_ADJUSTMENT', 'OTHER'];

export type StatusCounts = {
  statusCounts?: { tandrelSupplierBidStatus: string; count: number }[];
  tandrelSupplierBidStatusEnumList?: { label: string; value: string }[];
};

/** The two lists belong together position by position; where they disagree neither counts. */
export const readCounts = ({ statusCounts = [], tandrelSupplierBidStatusEnumList: names = [] }: StatusCounts) =>
  statusCounts.flatMap(({ tandrelSupplierBidStatus: value, count }, position): BidStatus[] => {
    const name = names[position];
    return name?.label && `${name.value}` === `${value}` ? [{ label: name.label, value, count }] : [];
  });

export const tabsOf = (statuses: BidStatus[]) => splitStatuses(statuses, ({ value }) => tabCodes.includes(`${value}`));

/** Tabs of the sibling app that list every tender. */
const SIBLING_ALL = -1;
const SIBLING_OTHERS = -2;

export const siblingFilter = (status: string | number) =>
  status === SIBLING_ALL || status === SIBLING_OTHERS ? undefined : status;

const DIRECT_NAMES = ['调价中', '报名中', '待投标'];

/** The sibling app's service only names its statuses; the configuration says which have a tab. */
export function siblingTabsOf(statuses: { code: number; name: string }[], directNames = DIRECT_NAMES) {
  if (statuses.length === 0) return { tabs: [], others: [] };
  const named = statuses.map(({ code, name }): BidStatus => ({ label: name, value: code }));
  const { tabs, others } = splitStatuses(named, ({ label }) => directNames.includes(label));
  return {
    tabs: [{ label: '全部', value: SIBLING_ALL }, ...tabs, { label: '其他', value: SIBLING_OTHERS }],
    others: others.filter(({ label }) => label !== '全部'),
  };
}

/** What a link opens the list with: the first tab, by no label, where none leads to the status that it names. */
export function firstLabelOf(wanted: string | undefined, tabs: BidStatus[], directNames = DIRECT_NAMES) {
  const hasTab = (name?: string) => tabs.some(({ label }) => label === name);
  // These are never among the others.
  const isDirect = ['全部', ...directNames].some(name => name === wanted);
  return hasTab(wanted) || (!isDirect && hasTab('其他')) ? wanted : undefined;
}
