import { FilterOptionButton } from '@pelloq/business/filter-pages';
import { ScrollView, StyleSheet } from 'react-native';
import type { FilterCondition } from '../../filterCondition';
import { OptionGroup } from '../../filters';
import { type DictItem, useDictionary } from '../../user';

type Choice = FilterCondition['selTypeAndLevel'];
type RuleTypeLevelChooserProps = { input: Choice; output: (choice: Choice) => void };

/** One kind of warning, and any number of its levels. */
export function RuleTypeLevelChooser({ input, output }: RuleTypeLevelChooserProps) {
  const { RuleSubtypeLevelEnum: ruleTypes, WarningLevelEnum: levels } = useDictionary(true);
  const { ruleType, level: chosen = [] } = input;
  const isChosen = ({ value }: DictItem) => chosen.some(each => each.value === value);

  function toggle(level: DictItem) {
    const others = chosen.filter(({ value }) => value !== level.value);
    output({ ...input, level: isChosen(level) ? others : [...chosen, level] });
  }

  return (
    <ScrollView contentContainerStyle={styles.page}>
      <OptionGroup title="规则类型">
        {ruleTypes.map(type => (
          <FilterOptionButton
            key={type.value}
            title={type.label}
            selected={type === ruleType}
            onPress={() => output({ ruleType: type === ruleType ? undefined : type })}
          />
        ))}
      </OptionGroup>
      <OptionGroup title="等级维度">
        {levels
          .filter(({ label }) => label.includes(ruleType?.label ?? ''))
          .map(level => (
            <FilterOptionButton
              key={level.value}
              title={level.label}
              selected={isChosen(level)}
              onPress={() => toggle(level)}
            />
          ))}
      </OptionGroup>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { paddingHorizontal: 15, paddingBottom: 24 },
});
