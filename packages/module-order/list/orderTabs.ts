import type { Status } from '@pelloq/business/status-tabs';
import type { StatusCount } from '../records';

/** The services take it for a status that every order has. */
export const ALL = 'ALL';
const OTHER = 'OTHER';

/** The tab for the statuses without one of their own. Until one is chosen there it lists every order. */
const more: Status = { value: OTHER, label: '更多' };

export const statusToAskFor = (status: string) => (status === OTHER ? ALL : status);

export const toStatus = ({ status: value, statusMessage: label, count }: StatusCount): Status => ({
  value,
  label,
  count,
});

const OWN_TABS = 4;

export const splitStatuses = (statuses: Status[]) => ({
  tabs: [...statuses.slice(0, OWN_TABS), more],
  others: statuses.slice(OWN_TABS),
});
