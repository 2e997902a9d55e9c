import { QueryPagingList } from '@pelloq/records/paged-list';
import { KeyboardAwareScrollView } from '@pelloq/ui-kit/keyboard';
import { LoadMoreFooter } from '@pelloq/ui-kit/query';
import { type ReactElement, useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { Colors } from '../look';
import { RuleFilterHeader } from './RuleFilterHeader';
import { RuleItemCard } from './RuleItemCard';
import type { RuleCardForms } from './useRuleCardForms';
import { useRuleList } from './useRuleList';

export type RuleCardQuery = {
  organizationCode?: string;
  projectOrgCode?: string;
  projectCode?: string | number;
  categoryCode?: string;
  ruleType?: number;
  /** Whether to list the rules by which suppliers can apply for bonus points. */
  addScoreFlag?: boolean;
};

type RuleCardListProps = {
  query: RuleCardQuery;
  cards: RuleCardForms;
  /** Content above the rules, such as the form that determines which rules apply. */
  header: ReactElement;
  title: string;
};

/**
 * List of the rules that match `query`, as cards with a form to fill in. Change `key` together with `query` to reset
 * the list.
 */
export function RuleCardList({ query, cards, header, title }: RuleCardListProps) {
  const rules = useRuleList(query);
  const { organizationCode, projectOrgCode, categoryCode, ruleType } = query;

  const { data, called } = rules.pager;
  const { addListedRules } = cards;
  useEffect(() => {
    if (called) addListedRules(data);
  }, [data, called, addListedRules]);

  // Cards with user input stay visible below the search results. Otherwise the user could publish an assessment whose
  // card is hidden.
  const listedIds = new Set(data.map(({ ruleId }) => ruleId));
  const hiddenEntries = called ? cards.rules.filter(({ ruleId }) => !listedIds.has(ruleId)) : [];

  return (
    <QueryPagingList
      {...rules.pager}
      // Prevents the list from remounting after a search, which would clear the search field inside the list.
      listKey={undefined}
      // Keeps the cards enabled while the list reloads after a record has been saved.
      isOutdated={false}
      keyExtractor={({ ruleId }) => String(ruleId)}
      renderItem={({ item }) => <RuleItemCard rule={item} cards={cards} />}
      renderScrollComponent={props => <KeyboardAwareScrollView {...props} />}
      ListHeaderComponent={
        <>
          {header}
          <RuleFilterHeader
            title={title}
            {...{ organizationCode, projectOrgCode, categoryCode, ruleType }}
            onChangeRuleName={rules.onChangeRuleName}
            onChangeDimension={rules.onChangeDimension}
          />
        </>
      }
      renderMore={state => (
        <>
          <LoadMoreFooter
            state={state}
            color={Colors.PlaceholderTextColor}
            onFailClick={rules.pager.load}
            onMoreClick={rules.pager.load}
          />
          {hiddenEntries.map(rule => (
            <RuleItemCard key={rule.ruleId} rule={rule} cards={cards} />
          ))}
        </>
      )}
      style={styles.list}
    />
  );
}

const styles = StyleSheet.create({
  list: { backgroundColor: Colors.White },
});
