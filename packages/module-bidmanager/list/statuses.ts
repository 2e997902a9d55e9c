import { splitTabAndOtherStatuses } from '@pelloq/records/status-tabs';
import type { BidStatus } from '../routes';

export const ALL = 'ALL';

/** Codes of the statuses that have a tab. The last one is the tab with a picker for all other statuses. */
const tabCodes = [ALL, 'WAITING_FOR_TENDER', 'CAN_REGISTER', 'PRICE_ADJUSTMENT', 'OTHER'];

export type StatusCounts = {
  statusCounts?: { tandrelSupplierBidStatus: string; count: number }[];
  tandrelSupplierBidStatusEnumList?: { label: string; value: string }[];
};

/**
 * Combines the number of tenders per status with the labels of the statuses. The service sends them as two lists in the
 * same order. Skips entries whose codes don't match.
 */
export const parseBidStatusCounts = ({
  statusCounts = [],
  tandrelSupplierBidStatusEnumList: names = [],
}: StatusCounts) =>
  statusCounts.flatMap(({ tandrelSupplierBidStatus: value, count }, position): BidStatus[] => {
    const name = names[position];
    return name?.label && `${name.value}` === `${value}` ? [{ label: name.label, value, count }] : [];
  });

export const getBidStatusTabs = (statuses: BidStatus[]) =>
  splitTabAndOtherStatuses(statuses, ({ value }) => tabCodes.includes(`${value}`));

/** Tab of the Tandrel app that lists tenders of every status. */
const TANDREL_ALL = -1;
/** Last tab of the Tandrel app. Lists tenders of every status until the user picks a status. */
const TANDREL_OTHERS = -2;

export const getTandrelTenderStatusFilter = (status: string | number) =>
  status === TANDREL_ALL || status === TANDREL_OTHERS ? undefined : status;

const DIRECT_NAMES = ['调价中', '报名中', '待投标'];

/**
 * Returns the status tabs of the Tandrel app. `directNames` comes from the remote configuration and lists the statuses
 * that get a tab.
 */
export function getTandrelStatusTabs(statuses: { code: number; name: string }[], directNames = DIRECT_NAMES) {
  if (statuses.length === 0) return { tabs: [], others: [] };
  const named = statuses.map(({ code, name }): BidStatus => ({ label: name, value: code }));
  const { tabs, others } = splitTabAndOtherStatuses(named, ({ label }) => directNames.includes(label));
  return {
    tabs: [{ label: '全部', value: TANDREL_ALL }, ...tabs, { label: '其他', value: TANDREL_OTHERS }],
    others: others.filter(({ label }) => label !== '全部'),
  };
}

/**
 * Returns the label of the tab or status that a link asks for. Returns undefined if no tab lists this status. The bid
 * list then opens its first tab.
 */
export function getInitialTabLabel(linkedStatus: string | undefined, tabs: BidStatus[], directNames = DIRECT_NAMES) {
  const hasTab = (name?: string) => tabs.some(({ label }) => label === name);
  // Statuses that can have a tab of their own are never in the picker of the last tab.
  const hasOwnTab = ['全部', ...directNames].some(name => name === linkedStatus);
  return hasTab(linkedStatus) || (!hasOwnTab && hasTab('其他')) ? linkedStatus : undefined;
}
