import { statusArr } from '@pelloq/records/contract-codes';
import { type Status, splitStatuses } from '@pelloq/records/status-tabs';
import type { ContractStatusCount } from '../records';

/** Words of the statuses that have a tab of their own. */
const initTabs = ['全部', '待确认', '签章中'];

const OTHERS: Status = { label: '其它', value: '-2' };

/** Contracts of every status. */
const unfiltered = ['-1', OTHERS.value];

export const filterOf = ({ value }: Status) => (unfiltered.includes(value) ? undefined : value);

/** Where the code is missing the word stands for it; that of all contracts needs none. */
const codeOf = (word: string, code?: string | number) =>
  `${code ?? statusArr.find(({ lable }) => lable === word)?.value ?? ''}`;

/** The tabs, the last of which offers the other statuses. Without a status for each word there are none. */
export function tabsOf(counts: ContractStatusCount[]) {
  const statuses = counts.flatMap(({ status, statusMessage: word, count = 0 }) =>
    // The count also when there are none, which a separate one would leave out.
    word ? [{ word, tab: { value: codeOf(word, status), label: `${word}(${count})` } }] : [],
  );
  const own = statuses.filter(({ word }) => initTabs.some(tabWord => word.includes(tabWord)));
  const { others } = splitStatuses(statuses, ({ word }) => initTabs.includes(word));
  return {
    tabs: own.length < initTabs.length ? [] : [...own.map(({ tab }) => tab), OTHERS],
    others: others.map(({ tab }) => tab),
    /** The label of a status that is given by its code or its word; nothing fits one that is unknown. */
    labelOf: (wanted: string) =>
      statuses.find(({ word, tab }) => word === wanted || tab.value === wanted)?.tab.label ?? wanted,
  };
}
