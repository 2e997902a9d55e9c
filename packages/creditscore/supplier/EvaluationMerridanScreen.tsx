/*
 * Holds three paged result lists side by side and shows the one whose tab is selected. The filter
 * bar above them switches the tab, changes the parameters of the lists and reports an organisation
 * name for the screen title. The list hooks run in the screen and not in the tabs, so all three
 * counts are at hand and the pagers outlive a switch of tabs.
 */
import type { QueryPagingResult } from '@pelloq/http';
import { CardList } from '@pelloq/records/card-list';
import { type ReactElement, useLayoutEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../look';
import { HeaderTextButton } from '../look/HeaderTextButton';
import type { CreditScreenProps } from '../routes';
import { ListBaseStatusFilter } from './results/ListBaseStatusFilter';
import { getCategoryFilterCodes, type SupplierResultKind } from './results/resultFilter';
import {
  useSupplierAssessResultList,
  useSupplierRatingResultList,
  useSupplierWarningResultList,
} from './results/resultLists';
import { SupplierAssessResultCard } from './results/SupplierAssessResultCard';
import { SupplierRatingResultCard } from './results/SupplierRatingResultCard';
import { SupplierWarningResultCard } from './results/SupplierWarningResultCard';
import { useSupplierCategoryTree } from './useSupplierCategoryTree';

/** Screen that shows a supplier how purchasers have assessed it: evaluations, warnings and ratings. */
export function EvaluationMerridanScreen({ navigation }: CreditScreenProps<'EvaluationMerridanScreen'>) {
  const [tabKey, setTabKey] = useState<SupplierResultKind>('evaluation');
  // Undefined until the filter bar reports a name, and the title is 'Merridan' for that time. An
  // empty name would be shown as it is, since `??` replaces only null and undefined.
  const [organizationName, setOrganizationName] = useState<string>();
  const { categoryList } = useSupplierCategoryTree();
  const assessments = useSupplierAssessResultList();
  const warnings = useSupplierWarningResultList();
  const ratings = useSupplierRatingResultList();

  // Reloads all three lists and not only the visible one, because each tab shows the number of results in its list.
  const refresh = async () => {
    // The three refreshes run side by side. The promise rejects as soon as one of them rejects,
    // while the others go on.
    await Promise.all([assessments, warnings, ratings].map(({ pager }) => pager.refresh()));
  };

  const canApply = tabKey === 'evaluation';
  // Title and button depend on state, so the options are set again when the name changes or the
  // evaluation tab is entered or left.
  useLayoutEffect(() => {
    navigation.setOptions({
      title: organizationName ?? 'Merridan',
      // Returns `false` on the warning and rating tabs, which renders nothing.
      headerRight: () =>
        canApply && <HeaderTextButton title="加分申请" onPress={() => navigation.push('AddScoreApplicationScreen')} />,
    });
  }, [navigation, organizationName, canApply]);

  // Only the list of the selected tab is mounted. After a failed refresh its tab gets no count,
  // whereas a total of 0 is passed on as 0.
  return (
    <View style={styles.page}>
      <ListBaseStatusFilter
        tabs={[
          { name: '评价结果', key: 'evaluation', count: getCount(assessments) },
          { name: '预警结果', key: 'warning', count: getCount(warnings) },
          { name: '评级结果', key: 'level', count: getCount(ratings) },
        ]}
        tabKey={tabKey}
        onChange={setTabKey}
        setName={setOrganizationName}
        changeAssess={assessments.changeParam}
        changeWarging={warnings.changeParam}
        changeRating={ratings.changeParam}
        nodeMapToParam={chosen => getCategoryFilterCodes(chosen, categoryList)}
      />
      {tabKey === 'evaluation' && (
        <ResultList
          {...assessments}
          refresh={refresh}
          renderCard={result => (
            <SupplierAssessResultCard
              result={result}
              onPress={() => navigation.push('CreditscoreSupplierDetailScreen', { data: result })}
            />
          )}
        />
      )}
      {tabKey === 'warning' && (
        <ResultList
          {...warnings}
          refresh={refresh}
          renderCard={result => <SupplierWarningResultCard result={result} />}
        />
      )}
      {tabKey === 'level' && (
        <ResultList
          {...ratings}
          refresh={refresh}
          renderCard={result => <SupplierRatingResultCard result={result} />}
        />
      )}
    </View>
  );
}

/** Returns the number of results in a list, or undefined if the number is unknown. */
const getCount = ({ pager }: { pager: Pick<QueryPagingResult<unknown>, 'total' | 'isRefreshError'> }) =>
  pager.isRefreshError ? undefined : (pager.total ?? undefined);

/**
 * The row type differs per tab, but `pager` and `renderCard` must agree on it.
 */
type ResultListProps<Row> = {
  pager: QueryPagingResult<Row>;
  refresh: () => Promise<void>;
  renderCard: (result: Row) => ReactElement;
};

/**
 * `refresh` comes after the spread pager and so replaces the pager's own function. With the order
 * swapped, a refresh would reload just the visible list and leave the other two counts outdated.
 */
const ResultList = <Row extends { id: number }>({ pager, refresh, renderCard }: ResultListProps<Row>) => (
  <CardList {...pager} refresh={refresh} getId={({ id }) => id} renderItem={({ item }) => renderCard(item)} />
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.PrimaryBgColor },
});
