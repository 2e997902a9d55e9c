import { type Status, splitStatuses } from '@pelloq/records/status-tabs';
import type { StatusCount } from '../records';

/** The services take it for a status that every order has. */
export const ALL = 'ALL';
const OTHER = 'OTHER';

/** The tab for the statuses without one of their own. Until one is chosen there it lists every order. */
const more: Status = { value: OTHER, label: '更多' };

export const statusToAskFor = (status: string) => (status === OTHER ? ALL : status);

/** One without a code or a name can't be offered. */
export const statusesOf = (counts: StatusCount[] = []) =>
  counts.flatMap(({ status: value, statusMessage: label, count }): Status[] =>
    value && label ? [{ value, label, count }] : [],
  );

/** The statuses with a tab of their own, and in the picker all others. */
export const withPicker = (own: Status[], all: Status[]) => ({
  tabs: own.length > 0 ? [...own, more] : [],
  others: splitStatuses(all, ({ value }) => own.some(tab => tab.value === value)).others,
});
