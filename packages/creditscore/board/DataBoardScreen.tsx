/*
 * Shows the dashboard and owns its filter. The pickers in the header merge their changes into one
 * state object, from which `useDataBoard` gets the organisation, date, projects and category
 * nodes. The panels, charts and tables below render what that hook returns. The header sits
 * outside `Query`, so the filters stay on screen whatever state the loading is in.
 */
import { useDelayedSpinner } from '@pelloq/ui-kit/loading';
import { Query } from '@pelloq/ui-kit/query';
import { ScrollView } from '@pelloq/ui-kit/scroll-view';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useOrgTree } from '../choosers/useOrgTree';
import { CommonStyles, Strings } from '../look';
import { RetryMessage } from '../look/RetryMessage';
import { PermissionKeys } from '../service/keys';
import type { BoardFilter } from './boardRecords';
import { BoardMonthPicker } from './filters/BoardMonthPicker';
import { BoardOrgPicker } from './filters/BoardOrgPicker';
import { BoardProjectCategoryFilter } from './filters/BoardProjectCategoryFilter';
import { PerformanceCreditTabs } from './PerformanceCreditTabs';
import { SupplierSummaryPanel } from './SupplierSummaryPanel';
import { SectionGap, SectionSubTitle } from './sections';
import { PerformanceTopTable, WarningTopTable } from './topTables';
import { OneLevelCategoryChips } from './trend/OneLevelCategoryChips';
import { ScoreTrendChart } from './trend/ScoreTrendChart';
import { useDataBoard } from './useDataBoard';

/** Dashboard with the scores and warnings of an organisation's suppliers, for a month or a year. */
export function DataBoardScreen() {
  const { queryResult: organizations, orgTreeList } = useOrgTree({ dataPermissionAuthKey: PermissionKeys.dataBoard });
  // `currentMonth` is passed without calling it, so React runs it only for the initial state and
  // not on every render.
  const [chosen, setChosen] = useState(currentMonth);
  const { date, path, projects, headerIndex, nodeMap } = chosen;
  // Until the user picks an organisation, the first entry of the tree that has an `entity` is
  // used. It is derived on each render instead of being stored, so the default takes effect as
  // soon as the tree arrives. Without such an entry it stays undefined.
  const organization = chosen.organization ?? orgTreeList.find(({ entity }) => entity);
  const board = useDataBoard({ organization, date, projects, nodeMap });
  // Only the first load is passed to `Query` as loading. During later ones the previous figures
  // stay on screen and are dimmed.
  const isOutdated = useDelayedSpinner(board.loading);
  // Merges into the `chosen` of this render, so a second call from the same render would overwrite
  // the first. Values that change together have to go into one call, as the new organisation and
  // the emptied projects do.
  const change = (changes: Partial<BoardFilter>) => setChosen({ ...chosen, ...changes });
  // The charts get a month that counts from 0, while `date.month` counts from 1: January is 1 here
  // and is passed on as 0. For a whole year there is no month, and `&&` passes on the undefined.
  const time = { year: date.year, month: date.month && date.month - 1 };

  return (
    <View style={CommonStyles.container}>
      <View style={styles.header}>
        <View style={styles.filter}>
          <BoardMonthPicker date={date} onChangeDate={next => change({ date: next })} />
        </View>
        <View style={styles.filter}>
          {/* Clears the selected projects, because they belong to the previous organisation. */}
          <BoardOrgPicker value={{ organization, path }} onChange={place => change({ ...place, projects: [] })} />
        </View>
        <View style={styles.filter}>
          <BoardProjectCategoryFilter
            value={{ projects, headerIndex, nodeMap }}
            organizationCode={organization?.entity.organizationCode}
            onChange={change}
          />
        </View>
      </View>
      <SectionGap />
      <Query
        queryResult={{ ...organizations, loading: organizations.loading || board.isFirstLoad }}
        translateBusinessError={answer => (answer?.data ? null : new Error(Strings.netError))}
      >
        <ScrollView style={isOutdated && styles.outdated}>
          {board.hasFailed && <RetryMessage text="部分数据加载失败" onRetry={board.retry} />}
          <SupplierSummaryPanel dataSummary={board.dataSummary} />
          <PerformanceCreditTabs
            heights={[366, 318]}
            swipeEnabled={false}
            performance={
              <>
                <ScoreTrendChart
                  {...time}
                  title="分供方项目履约得分趋势分析"
                  scoreTrend={board.scoreTrendPerformance}
                />
                <OneLevelCategoryChips
                  oneLevelCategoryList={board.oneLevelCategoryList}
                  selectedCategory={board.selectedCategory}
                  onChangeSelectedCategory={board.selectCategory}
                />
              </>
            }
            credit={
              <ScoreTrendChart {...time} title="分供方项目信用得分趋势分析" scoreTrend={board.scoreTrendCredit} />
            }
          />
          <SectionGap />
          <SectionSubTitle title="履约得分top10" />
          <PerformanceTopTable performanceScoreList={board.performanceScoreList} />
          <SectionGap />
          <PerformanceCreditTabs
            heights={[516, 516]}
            performance={
              <>
                <SectionSubTitle title="预警名单top10" />
                <WarningTopTable warningList={board.warningPerformanceList} />
              </>
            }
            credit={
              <>
                <SectionSubTitle title="预警名单top10" />
                <WarningTopTable warningList={board.warningCreditList} />
              </>
            }
          />
        </ScrollView>
      </Query>
    </View>
  );
}

/**
 * The filter to begin with: this month by the device's clock. `getMonth()` counts from 0, so in
 * March it gives 2 and the filter holds 3. `organization` is left out so that the default from the
 * tree applies.
 */
function currentMonth(): BoardFilter {
  const today = new Date();
  const date = { year: today.getFullYear(), month: today.getMonth() + 1 };
  return { date, path: [], projects: [], headerIndex: 0, nodeMap: {} };
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', paddingHorizontal: 10 },
  filter: { flex: 1 },
  outdated: { opacity: 0.5 },
});
