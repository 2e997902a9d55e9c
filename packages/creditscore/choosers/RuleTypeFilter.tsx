/*
 * Renders two groups of option buttons, one for the rule type and one for the options, and holds
 * no state of its own. Each press works out the next selection from the props and hands it to
 * onChange, so the parent has to pass the result back in for the buttons to change. A press on a
 * rule type omits the second argument, and chosen then falls back to an empty list.
 */
import { FilterOptionButton } from '@pelloq/choosers/filter-pages';
import { listBoxRoleProps } from '@pelloq/ui-kit/list-box';
import { ScrollView } from '@pelloq/ui-kit/scroll-view';
import { Text } from '@pelloq/ui-kit/text';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../look';
import type { DictItem } from '../service/useDictionary';

type Option = { value: string | number };

type RuleTypeOptionsProps<Item extends Option> = {
  ruleTypes: DictItem[];
  /**
   * Selection is compared by identity, so this has to be the same object as an entry of ruleTypes,
   * not an equal copy.
   */
  ruleType?: DictItem;
  title: string;
  options: Item[];
  getName: (option: Item) => string;
  chosen?: Item[];
  onChange: (ruleType?: DictItem, chosen?: Item[]) => void;
};

/**
 * Filter for one rule type and any number of the options that belong to it. Selecting another rule type clears the
 * options.
 */
export function RuleTypeFilter<Item extends Option>({
  ruleTypes,
  ruleType,
  title,
  options,
  getName,
  chosen = [],
  onChange,
}: RuleTypeOptionsProps<Item>) {
  // Compares by value, so an option still counts as chosen after the options have been loaded
  // again as new objects.
  const isChosen = ({ value }: Item) => chosen.some(each => each.value === value);
  // Returns a new array and leaves chosen unchanged: with [A, B] chosen, A gives [B] and C gives
  // [A, B, C].
  const toggle = (option: Item) =>
    isChosen(option) ? chosen.filter(({ value }) => value !== option.value) : [...chosen, option];

  return (
    <ScrollView contentContainerStyle={styles.page}>
      <OptionGroup title="规则类型">
        {ruleTypes.map(type => (
          <FilterOptionButton
            key={type.value}
            title={type.label}
            selected={type === ruleType}
            onPress={() => onChange(type === ruleType ? undefined : type)}
          />
        ))}
      </OptionGroup>
      <OptionGroup title={title}>
        {options.map(option => (
          <FilterOptionButton
            key={option.value}
            title={getName(option)}
            selected={isChosen(option)}
            onPress={() => onChange(ruleType, toggle(option))}
          />
        ))}
      </OptionGroup>
    </ScrollView>
  );
}

const OptionGroup = ({ title, children }: { title: string; children: ReactNode }) => (
  <>
    <Text role="heading" style={styles.title}>
      {title}
    </Text>
    <View {...listBoxRoleProps} aria-label={title} style={styles.options}>
      {children}
    </View>
  </>
);

const styles = StyleSheet.create({
  page: { paddingHorizontal: 15, paddingBottom: 24 },
  title: { marginTop: 24, marginBottom: 12, fontSize: 14, fontWeight: 'bold', color: Colors.PrimaryFontColor },
  options: { flexDirection: 'row', flexWrap: 'wrap', marginHorizontal: -5 },
});
