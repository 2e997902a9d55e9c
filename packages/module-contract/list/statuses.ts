import { statusArr } from '@pelloq/records/contract-codes';
import { type Status, splitStatuses } from '@pelloq/records/status-tabs';
import type { ContractStatusCount } from '../records';

/** Labels of the statuses that get their tabStatuses tab. */
const tabLabels = ['全部', '待确认', '签章中'];

const OTHERS: Status = { label: '其它', value: '-2' };

/** Values of the tabs that list contracts of every status. */
const unfilteredValues = ['-1', OTHERS.value];

export const filterOf = ({ value }: Status) => (unfilteredValues.includes(value) ? undefined : value);

/**
 * Returns the status code, or looks it up by the label if the service omitted it. Returns an empty string for the tab
 * of all contracts.
 */
const getStatusCode = (name: string, code?: string | number) =>
  `${code ?? statusArr.find(({ lable }) => lable === name)?.value ?? ''}`;

/**
 * Returns the status tabs and the remaining statuses, which the last tab offers in a picker. Returns no tabs if the
 * service omits any of the fixed ones.
 */
export function tabsOf(counts: ContractStatusCount[]) {
  const statuses = counts.flatMap(({ status, statusMessage: name, count = 0 }) =>
    // Adds the count to the label, because `StatusTabs` hides a separate count of 0.
    name ? [{ name, tab: { value: getStatusCode(name, status), label: `${name}(${count})` } }] : [],
  );
  const tabStatuses = statuses.filter(({ name }) => tabLabels.some(tabLabel => name.includes(tabLabel)));
  const { others } = splitStatuses(statuses, ({ name }) => tabLabels.includes(name));
  return {
    tabs: tabStatuses.length < tabLabels.length ? [] : [...tabStatuses.map(({ tab }) => tab), OTHERS],
    others: others.map(({ tab }) => tab),
    /** Returns the tab label for a status code or name. Returns the input if the status is unknown. */
    getLabel: (codeOrName: string) =>
      statuses.find(({ name, tab }) => name === codeOrName || tab.value === codeOrName)?.tab.label ?? codeOrName,
  };
}
