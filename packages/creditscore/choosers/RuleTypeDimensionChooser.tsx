/*
 * Combines the rule types and the dimensions of the chosen type in one filter. It holds no
 * selection itself: each change reports type and dimensions together to the caller.
 */
import type { FilterCondition } from '../filterCondition';
import { useRuleDimensions } from '../rules/useRuleDimensions';
import { useDictionary } from '../service/useDictionary';
import { RuleTypeFilter } from './RuleTypeFilter';

type Choice = FilterCondition['selTypeAndDimension'];
type RuleTypeDimensionChooserProps = { input: Choice; output: (choice: Choice) => void };

/** Filter for one rule type and any number of its evaluation dimensions. */
export function RuleTypeDimensionChooser({ input, output }: RuleTypeDimensionChooserProps) {
  const { RuleSubtypeEnum: ruleTypes } = useDictionary(true);
  const { ruleType } = input;
  // Depends on the chosen type, whose value is converted to a number. Only leaf dimensions are
  // offered, in reverse order; `filter` makes a copy, so reversing leaves the loaded list
  // untouched.
  const { dimensionList } = useRuleDimensions({ ruleType: ruleType && Number(ruleType.value) });

  return (
    <RuleTypeFilter
      ruleTypes={ruleTypes}
      ruleType={ruleType}
      title="评价维度"
      options={dimensionList.filter(({ leaf }) => leaf === true).reverse()}
      getName={({ title }) => title}
      chosen={input.dimension}
      onChange={(type, dimension) => output({ ruleType: type, dimension })}
    />
  );
}
