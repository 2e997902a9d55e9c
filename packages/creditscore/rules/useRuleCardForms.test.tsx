/*
 * Tests how the input on rule cards survives changes to the list, and which cards render again.
 * The hook runs under real providers, while the form inside the cards is mocked. Input and
 * selection are checked separately, because a rule that is missing from the current list keeps its
 * input but no longer counts as selected.
 */
import { ApplicationContext, type ApplicationValue } from '@pelloq/application';
import { createTestNetwork } from '@pelloq/http/testing';
import { act, render, renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';
import type { RuleDetail, RuleRow } from '../service/ruleRecords';
import { RuleForm } from './RuleForm';
import { RuleItemCard } from './RuleItemCard';
import { getRuleFiles, type RuleCardForms, type RuleCardState, useRuleCardForms } from './useRuleCardForms';

// Renders nothing, but records its props, from which the last test reads which card was rendered.
jest.mock('./RuleForm', () => ({ RuleForm: jest.fn(() => null) }));

const { wrapper: Network } = createTestNetwork();
const App = ({ children }: { children: ReactNode }) => (
  <ApplicationContext value={{ config: {} } as ApplicationValue}>
    <Network>{children}</Network>
  </ApplicationContext>
);

const rule = { ruleId: 7, ruleName: '供货及时率', selectRatingRuleVo: { id: 7 } as RuleDetail } as RuleRow;
const other = { ...rule, ruleId: 8 };

const kept = { explain: '晚到', files: 1 };
const gone = { explain: undefined, files: 0 };

// Columns: description, action on the cards, category afterwards, rules that the list then loads
// (undefined if none), expected input, and whether the rule still counts as selected.
test.each<
  [string, (cards: RuleCardForms) => unknown, string, RuleRow[] | undefined, typeof kept | typeof gone, boolean]
>([
  ['searching for other rules', () => {}, '钢材', [other], kept, true],
  ['changing the category, before its rules have loaded', () => {}, '水泥', undefined, kept, false],
  ['changing to a category that the rule applies to', () => {}, '水泥', [rule, other], kept, true],
  ['changing to a category that the rule does not apply to', () => {}, '水泥', [other], kept, false],
  ['unticking the rule', cards => cards.untick(), '水泥', [rule], kept, false],
  ['removing the rule', cards => cards.remove(rule), '钢材', undefined, gone, false],
  ['removing all rules', cards => cards.clear(), '钢材', undefined, gone, false],
])('keeps or clears the input for a ticked rule after %s', async (_, change, category, listed, expected, counts) => {
  const { result, rerender } = renderHook(useRuleCardForms, { initialProps: { category: '钢材' }, wrapper: App });
  act(() => result.current.addListedRules([rule]));
  await act(async () => {
    result.current.onChangeRuleItemExplain(rule, '晚到');
    result.current.onAddFile(rule, { key: 'a', status: 'success', url: '/a.jpg' });
    result.current.onChangeRuleItemChecked(rule, true);
  });

  // Runs before the category changes, on the state that already contains the input and the file.
  act(() => void change(result.current));
  rerender({ category });
  // Has to follow the new category, because the IDs are stored under the current query. For the
  // same query they add up, so after a search rule 7 remains listed beside 8; for a new query they
  // start over.
  act(() => void (listed && result.current.addListedRules(listed)));
  const cards = result.current;
  // Reads `entries` directly, since it also contains rules that the current list lacks.
  expect({
    explain: cards.entries[rule.ruleId]?.explain,
    files: getRuleFiles(rule, cards.uploads.dataSource).length,
  }).toEqual(expected);
  expect(cards.ticked?.rule.ruleId).toBe(counts ? 7 : undefined);
});

test('re-renders only the card that the user types on', () => {
  // Reassigned on each render of the page, so that the edits below use the latest state.
  let cards = {} as RuleCardForms;
  function Page() {
    cards = useRuleCardForms({});
    return [rule, other].map(each => <RuleItemCard key={each.ruleId} rule={each} cards={cards} />);
  }
  render(<Page />, { wrapper: App });
  act(() => cards.onChangeRuleItemExplain(rule, '晚'));
  act(() => cards.onChangeRuleItemScore(rule, []));
  act(() => cards.onChangeRuleItemExplain(rule, '晚到'));
  const renderedIds = jest
    .mocked(RuleForm)
    .mock.calls.map(([{ formState }]) => (formState as RuleCardState).rule.ruleId);
  // Both cards render once at first, then only card 7 for each of the three edits.
  expect(renderedIds).toEqual([7, 8, 7, 7, 7]);
});
