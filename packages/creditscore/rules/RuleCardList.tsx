import { QueryPagingList } from '@pelloq/business/paged-list';
import { KeyboardAwareScrollView } from '@pelloq/ui-kit/keyboard';
import type { ReactElement } from 'react';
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

  /** Other rules start empty; those of a further page leave the cards before them as they are. */
  const afresh = (load: () => void) => {
    cards.clear();
    load();
  };

  return (
    <QueryPagingList
      {...rules.pager}
      refresh={async () => afresh(rules.pager.refresh)}
      keyExtractor={({ ruleId }) => String(ruleId)}
      renderItem={({ item }) => <RuleItemCard rule={item} cards={cards} />}
      renderScrollComponent={props => <KeyboardAwareScrollView {...props} />}
      ListHeaderComponent={
        <>
          {header}
          <RuleFilterHeader
            title={title}
            {...{ organizationCode, projectOrgCode, categoryCode, ruleType }}
            onChangeRuleName={name => afresh(() => rules.onChangeRuleName(name))}
            onChangeDimension={dimension => afresh(() => rules.onChangeDimension(dimension))}
          />
        </>
      }
      style={styles.list}
    />
  );
}

const styles = StyleSheet.create({
  list: { backgroundColor: Colors.White },
});
