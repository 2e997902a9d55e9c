import { QueryPagingList } from '@pelloq/records/paged-list';
import { KeyboardAwareScrollView } from '@pelloq/ui-kit/keyboard';
import { LoadMoreFooter } from '@pelloq/ui-kit/query';
import { type ReactElement, useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { Colors } from '../look';
import { RuleFilterHeader } from './RuleFilterHeader';
import { RuleItemCard } from './RuleItemCard';
import type { RuleCards } from './useRuleCards';
import { useRuleList } from './useRuleList';

export type RuleCardQuery = {
  organizationCode?: string;
  projectOrgCode?: string;
  projectCode?: string | number;
  categoryCode?: string;
  ruleType?: number;
  /** Whether the rules are those by which suppliers apply for bonus points. */
  addScoreFlag?: boolean;
};

type RuleCardListProps = {
  query: RuleCardQuery;
  cards: RuleCards;
  /** Over the rules, as the form that they depend on. */
  header: ReactElement;
  title: string;
};

/** The rules for what was chosen, as cards to fill in. Another `query` needs another `key`. */
export function RuleCardList({ query, cards, header, title }: RuleCardListProps) {
  const rules = useRuleList(query);
  const { organizationCode, projectOrgCode, categoryCode, ruleType } = query;

  const { data, called } = rules.pager;
  const { list } = cards;
  useEffect(() => {
    if (called) list(data);
  }, [data, called, list]);

  // What has been entered stays at hand below the rules that a search has found: nobody is to publish what is hidden.
  const listed = new Set(data.map(({ ruleId }) => ruleId));
  const entered = called ? cards.rules.filter(({ ruleId }) => !listed.has(ruleId)) : [];

  return (
    <QueryPagingList
      {...rules.pager}
      // The search field stands in the list, and keeps its text.
      listKey={undefined}
      // Nor does a card that is being filled in close when something else has been written.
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
          {entered.map(rule => (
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
