/*
 * Lets the user pick one rule type and several dimensions for a filter. The selection lives with
 * the parent: it arrives as input, and each press sends a complete new value to output. The chosen
 * rule type also determines which dimensions are loaded, so a press on a rule type sends an object
 * without dimensions, which drops the earlier ones.
 */
import { FilterOptionButton } from '@pelloq/business/filter-pages';
import { Text } from '@pelloq/ui-kit/text';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { FilterCondition } from '../filterCondition';
import type { RuleDimension } from '../masterData';
import { useRuleDimensions } from '../rules';
import { useDictionary } from '../user';

/**
 * Derived from the filter condition, so the two can't drift apart.
 */
type Choice = FilterCondition['selTypeAndDimension'];
type RuleTypeDimensionChooserProps = { input: Choice; output: (choice: Choice) => void };

/** One kind of rule, and any number of what such rules judge. */
export function RuleTypeDimensionChooser({ input, output }: RuleTypeDimensionChooserProps) {
  const { RuleSubtypeEnum: ruleTypes } = useDictionary(true);
  const { ruleType, dimension: chosen = [] } = input;
  // Without a rule type this passes undefined, where a bare Number(undefined) would give NaN.
  const { dimensionList } = useRuleDimensions({ ruleType: ruleType && Number(ruleType.value) });
  // Dimensions are matched by value, because another load may bring new objects for the same ones.
  const isChosen = ({ value }: RuleDimension) => chosen.some(each => each.value === value);

  // Spreading input keeps the rule type while the dimensions change: with [A, B] chosen, A leads
  // to [B] and C to [A, B, C].
  function toggle(dimension: RuleDimension) {
    const others = chosen.filter(({ value }) => value !== dimension.value);
    output({ ...input, dimension: isChosen(dimension) ? others : [...chosen, dimension] });
  }

  // Rule types are compared by identity with the dictionary entries, and pressing the selected one
  // clears it. Only leaf dimensions are offered, in reverse order. The filter has to come before
  // reverse, which works in place: it makes a new array, so the list from the hook keeps its
  // order.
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
      <OptionGroup title="评价维度">
        {dimensionList
          .filter(({ leaf }) => leaf === true)
          .reverse()
          .map(dimension => (
            <FilterOptionButton
              key={dimension.value}
              title={dimension.title}
              selected={isChosen(dimension)}
              onPress={() => toggle(dimension)}
            />
          ))}
      </OptionGroup>
    </ScrollView>
  );
}

/** Choices of one kind below their heading. */
export const OptionGroup = ({ title, children }: { title: string; children: ReactNode }) => (
  <>
    <Text role="heading" style={styles.title}>
      {title}
    </Text>
    <View style={styles.options}>{children}</View>
  </>
);

const styles = StyleSheet.create({
  page: { paddingHorizontal: 15, paddingBottom: 24 },
  title: { marginTop: 24, marginBottom: 12, fontSize: 14, fontWeight: 'bold', color: '#000001' },
  options: { flexDirection: 'row', flexWrap: 'wrap', marginHorizontal: -5 },
});
