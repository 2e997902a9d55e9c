/*
 * Lets the user pick one rule from a searchable, paged list and hands it to the screen that opened
 * this one. The route parameters feed two hooks, one for the dimensions in the menu and one for
 * the rules. The search field and the menu only pass their values to handlers of the rule hook,
 * whose pager drives the list.
 */
import { QueryPagingList } from '@pelloq/records/paged-list';
import { SearchBar } from '@pelloq/ui-kit/input';
import { StyleSheet, View } from 'react-native';
import { CommonStyles } from '../look';
import type { CreditScreenProps } from '../routes';
import { RuleDimensionFilter } from './RuleDimensionFilter';
import { RuleListItem } from './RuleListItem';
import { useRuleDimensions } from './useRuleDimensions';
import { useRuleList } from './useRuleList';

export function ChooseRuleScreen({ navigation, route }: CreditScreenProps<'ChooseRuleScreen'>) {
  const { callback, organizationCode, projectCode, projectOrgCode, categoryCode, ruleType } = route.params;
  const { dimensionList } = useRuleDimensions({ categoryCode, projectOrgCode, organizationCode, ruleType });
  const rules = useRuleList({ organizationCode, projectCode, categoryCode, ruleType, projectOrgCode });

  return (
    <View style={CommonStyles.container}>
      <View style={styles.search}>
        <SearchBar placeholder="请输入规则名称" maxLength={50} onSubmitEditing={rules.onChangeRuleName} />
      </View>
      <RuleDimensionFilter dimensions={dimensionList} onChange={rules.onChangeDimension}>
        <QueryPagingList
          {...rules.pager}
          keyExtractor={({ ruleId }) => String(ruleId)}
          renderItem={({ item }) => (
            <RuleListItem
              detail={item}
              callback={() => {
                // The rule goes back through a function in the route parameters before the screen
                // closes. Without a callback, a press just closes the screen.
                callback?.(item);
                navigation.goBack();
              }}
            />
          )}
        />
      </RuleDimensionFilter>
    </View>
  );
}

const styles = StyleSheet.create({
  search: { paddingHorizontal: 15, paddingTop: 10 },
});
