import { statusArr } from '@pelloq/records/contract-codes';
import { type Status, splitTabAndOtherStatuses } from '@pelloq/records/status-tabs';
import type { ContractStatusCount } from '../records';

/** Labels of the statuses that have a tab of their own. */
const tabLabels = ['全部', '待确认', '签章中'];

const OTHERS: Status = { label: '其它', value: '-2' };

/** Tabs without a status filter: "all", and "others" until the user selects a status there. */
const unfilteredValues = ['-1', OTHERS.value];

export const getContractStatusFilter = ({ value }: Status) => (unfilteredValues.includes(value) ? undefined : value);

/**
 * Returns the code of a status. If the service has sent none, looks up the code by the label. Returns an empty string
 * for labels without a code, such as "全部" (all).
 */
const getStatusCode = (name: string, code?: string | number) =>
  `${code ?? statusArr.find(({ lable }) => lable === name)?.value ?? ''}`;

/**
 * Returns the status tabs, and the remaining statuses for the picker of the last tab. Returns no tabs if the service
 * omits a status that has a tab of its own.
 */
export function getContractStatusTabs(counts: ContractStatusCount[]) {
  const statuses = counts.flatMap(({ status, statusMessage: name, count = 0 }) =>
    // Adds the count to the label, because `StatusTabs` hides a separate count of 0.
    name ? [{ name, tab: { value: getStatusCode(name, status), label: `${name}(${count})` } }] : [],
  );
  const tabStatuses = statuses.filter(({ name }) => tabLabels.some(tabLabel => name.includes(tabLabel)));
  const { others } = splitTabAndOtherStatuses(statuses, ({ name }) => tabLabels.includes(name));
  return {
    tabs: tabStatuses.length < tabLabels.length ? [] : [...tabStatuses.map(({ tab }) => tab), OTHERS],
    others: others.map(({ tab }) => tab),
    /** Returns the tab label for a status code or name. Returns the input if the status is unknown. */
    getLabel: (codeOrName: string) =>
      statuses.find(({ name, tab }) => name === codeOrName || tab.value === codeOrName)?.tab.label ?? codeOrName,
  };
}
