import { errorUnlessGiven, type ResponseEnvelope, useHttpQuery } from '@pelloq/http';
import { useEffect, useEffectEvent, useMemo, useState } from 'react';
import { chosenCodes } from '../choosers/chosenCodes';
import { RuleSubtypeEnum } from '../service/codes';
import type {
  BoardFilter,
  OneLevelCategory,
  PerformanceScoreItem,
  ScoreTrend,
  SupplierDataSummary,
  WarningItem,
} from './boardRecords';

type DataBoardFilter = Pick<BoardFilter, 'organization' | 'date' | 'projects' | 'nodeMap'>;

/** Everything that the board shows, asked for anew whenever its filter changes. */
export function useDataBoard({ organization, date, projects, nodeMap }: DataBoardFilter) {
  const organizationCode = organization?.entity.organizationCode;
  const includeChildrenOrg = !organization?.entity.fakeAddToChildList;
  const { year, month } = date;

  // Each new query is sent, so it must stay the same one until something in it is replaced.
  const categoryQuery = useMemo(
    () => (organizationCode ? { organizationCode, categoryCodeList: chosenCodes(nodeMap, codeOf) } : undefined),
    [organizationCode, nodeMap],
  );
  const query = useMemo(
    () =>
      categoryQuery && {
        ...categoryQuery,
        projectCodeList: projects.map(({ projectSysNo }) => projectSysNo),
        year,
        month,
        includeChildrenOrg,
      },
    [categoryQuery, projects, year, month, includeChildrenOrg],
  );

  const summary = useFeed<SupplierDataSummary>('supplierDataSummary', query);
  const categories = useFeed<OneLevelCategory[]>('categoryDimensionFilter', categoryQuery, ofPerformance);
  const oneLevelCategoryList = categories.data ?? none;

  const [choice, setChoice] = useState<{ category?: OneLevelCategory; from?: OneLevelCategory[] }>({});
  // A new list begins with its first one.
  const category = choice.from === oneLevelCategoryList ? choice.category : oneLevelCategoryList[0];

  const categoryCode = category?.categoryCode;
  const categoryTrendQuery = useMemo(
    () => (query && categoryCode ? { ...query, categoryCode } : undefined),
    [query, categoryCode],
  );

  const creditTrend = useFeed<ScoreTrend>('scoreTrend', query, { warningType: RuleSubtypeEnum.credit });
  const performanceTrend = useFeed<ScoreTrend>('scoreTrend', categoryTrendQuery, {
    warningType: RuleSubtypeEnum.performance,
  });
  const scores = useFeed<PerformanceScoreItem[]>('performanceScoreData', query);
  const creditWarnings = useFeed<WarningItem[]>('warning', query, { warningType: RuleSubtypeEnum.creditWarning });
  const performanceWarnings = useFeed<WarningItem[]>('warning', query, {
    warningType: RuleSubtypeEnum.performanceWarning,
  });
  const feeds = [summary, categories, creditTrend, performanceTrend, scores, creditWarnings, performanceWarnings];
  const failed = feeds.filter(({ error }) => error);

  return {
    dataSummary: summary.data,
    oneLevelCategoryList,
    selectedCategory: category,
    selectCategory: (chosen: OneLevelCategory) => setChoice({ category: chosen, from: oneLevelCategoryList }),
    scoreTrendCredit: creditTrend.data,
    scoreTrendPerformance: category && performanceTrend.data,
    performanceScoreList: scores.data,
    warningCreditList: creditWarnings.data,
    warningPerformanceList: performanceWarnings.data,
    loading: feeds.some(({ loading }) => loading),
    /** Whether there is nothing to show yet. */
    isFirst: query !== undefined && !summary.called,
    hasFailed: failed.length > 0,
    retry: () => failed.forEach(({ send }) => void send()),
  };
}

const none: OneLevelCategory[] = [];
const ofPerformance = { includeDimension: false, type: RuleSubtypeEnum.performance };
const codeOf = ({ entity }: { entity: { categoryCode: string } }) => entity.categoryCode;

/** One part of the board: its query is sent whenever it is another one. */
function useFeed<Data>(path: string, query?: object, fixed?: object) {
  const { data, error, loading, called, refetch } = useHttpQuery<ResponseEnvelope<Data>>({
    name: 'creditscore',
    url: `/Spectaculars/v1.1/${path}`,
    method: 'POST',
    lazy: true,
    translateRespError: errorUnlessGiven,
  });

  const send = (asked: object) => refetch({ data: { ...asked, ...fixed } });
  const sendNew = useEffectEvent(send);
  useEffect(() => {
    if (query) void sendNew(query);
  }, [query]);

  return { data: data?.data ?? undefined, error, loading, called, send: () => query && send(query) };
}
