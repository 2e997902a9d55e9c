import { type Status, splitTabAndOtherStatuses } from '@pelloq/records/status-tabs';
import type { StatusCount } from '../records';

/** Status code that makes the services return orders of every status. */
export const ALL = 'ALL';
const OTHER = 'OTHER';

/**
 * Last tab, with a picker for the statuses that have no tab of their own. Lists all orders until the user picks a
 * status.
 */
const more: Status = { value: OTHER, label: '更多' };

export const getOrderStatusFilter = (status: string) => (status === OTHER ? ALL : status);

/** Converts status counts into tabs. Skips statuses without a code or a name. */
export const parseOrderStatusCounts = (counts: StatusCount[] = []) =>
  counts.flatMap(({ status: value, statusMessage: label, count }): Status[] =>
    value && label ? [{ value, label, count }] : [],
  );

/** Returns the statuses that get a tab, and the remaining ones for the picker of the last tab. */
export const getOrderStatusTabs = (own: Status[], all: Status[]) => ({
  tabs: own.length > 0 ? [...own, more] : [],
  others: splitTabAndOtherStatuses(all, ({ value }) => own.some(tab => tab.value === value)).others,
});
