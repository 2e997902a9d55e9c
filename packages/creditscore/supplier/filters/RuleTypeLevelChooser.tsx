/*
 * Passes a warning type and its chosen levels between the caller and a picker whose entries come
 * from the dictionary. The component keeps no choice itself: `input` supplies the current one, and
 * each change leaves through `output` as one object.
 */
import { RuleTypeFilter } from '../../choosers/RuleTypeFilter';
import type { FilterCondition } from '../../filterCondition';
import { useDictionary } from '../../service/useDictionary';

type Choice = FilterCondition['selTypeAndLevel'];
type RuleTypeLevelChooserProps = { input: Choice; output: (choice: Choice) => void };

/** Filter for one warning type and any number of its levels. */
export function RuleTypeLevelChooser({ input, output }: RuleTypeLevelChooserProps) {
  const { RuleSubtypeLevelEnum: ruleTypes, WarningLevelEnum: levels } = useDictionary(true);
  // A level is offered only if its label contains the label of the chosen type, so the two sets of
  // dictionary labels have to match.
  const { ruleType } = input;

  return (
    <RuleTypeFilter
      ruleTypes={ruleTypes}
      ruleType={ruleType}
      title="等级维度"
      options={levels.filter(({ label }) => label.includes(ruleType?.label ?? ''))}
      getName={({ label }) => label}
      chosen={input.level}
      onChange={(type, level) => output({ ruleType: type, level })}
    />
  );
}
