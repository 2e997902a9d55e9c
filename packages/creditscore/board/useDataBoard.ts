/*
 * Gathers the data board's data from seven POST requests and merges their states into one result.
 * The filter becomes two memoized queries, and without an organization code neither exists, so
 * nothing is sent. Five requests start from the full query, while the category list needs only the
 * organization and the selected categories. The performance trend comes last, because it also
 * needs a category from that list.
 */
import { getExplicitErrorIfNoData, type ResponseEnvelope, useHttpQuery } from '@pelloq/http';
import { useEffect, useEffectEvent, useMemo, useState } from 'react';
import { getSelectedCategoryCodes } from '../choosers/getSelectedCategoryCodes';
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

/** Loads all data of the data board, and reloads it when a filter changes. */
export function useDataBoard({ organization, date, projects, nodeMap }: DataBoardFilter) {
  const organizationCode = organization?.entity.organizationCode;
  // A missing flag counts as including the sub-organizations.
  const includeChildrenOrg = !organization?.entity.fakeAddToChildList;
  const { year, month } = date;

  // The queries are memoized, because each new query object triggers a request.
  const categoryQuery = useMemo(
    () =>
      organizationCode
        ? { organizationCode, categoryCodeList: getSelectedCategoryCodes(nodeMap, getCategoryCode) }
        : undefined,
    [organizationCode, nodeMap],
  );
  // Kept apart from the category query, so that a new date or project choice does not reload the
  // categories. Projects and nodeMap are compared by identity, so the caller must pass the same
  // objects until their content changes.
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

  const summary = useBoardRequest<SupplierDataSummary>('supplierDataSummary', query);
  const categories = useBoardRequest<OneLevelCategory[]>(
    'categoryDimensionFilter',
    categoryQuery,
    performanceCategories,
  );
  const oneLevelCategoryList = categories.data ?? emptyList;

  // Remembers the chosen category together with the list it was taken from. A choice from another
  // list no longer counts.
  const [choice, setChoice] = useState<{ category?: OneLevelCategory; from?: OneLevelCategory[] }>({});
  // Selects the first category again after the list of categories has been reloaded.
  const category = choice.from === oneLevelCategoryList ? choice.category : oneLevelCategoryList[0];

  const categoryCode = category?.categoryCode;
  const categoryTrendQuery = useMemo(
    () => (query && categoryCode ? { ...query, categoryCode } : undefined),
    [query, categoryCode],
  );

  const creditTrend = useBoardRequest<ScoreTrend>('scoreTrend', query, { warningType: RuleSubtypeEnum.credit });
  const performanceTrend = useBoardRequest<ScoreTrend>('scoreTrend', categoryTrendQuery, {
    warningType: RuleSubtypeEnum.performance,
  });
  const scores = useBoardRequest<PerformanceScoreItem[]>('performanceScoreData', query);
  const creditWarnings = useBoardRequest<WarningItem[]>('warning', query, {
    warningType: RuleSubtypeEnum.creditWarning,
  });
  const performanceWarnings = useBoardRequest<WarningItem[]>('warning', query, {
    warningType: RuleSubtypeEnum.performanceWarning,
  });
  const requests = [summary, categories, creditTrend, performanceTrend, scores, creditWarnings, performanceWarnings];
  // The requests are built anew on each render, so a retry uses the current queries and leaves the
  // successful requests alone.
  const failedRequests = requests.filter(({ error }) => error);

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
    loading: requests.some(({ loading }) => loading),
    /** Whether the data is being loaded for the first time. */
    isFirstLoad: query !== undefined && !summary.called,
    hasFailed: failedRequests.length > 0,
    retry: () => failedRequests.forEach(({ send }) => void send()),
  };
}

/**
 * One shared instance, so that the list keeps its identity between renders while there is no data.
 */
const emptyList: OneLevelCategory[] = [];
const performanceCategories = { includeDimension: false, type: RuleSubtypeEnum.performance };
const getCategoryCode = ({ entity }: { entity: { categoryCode: string } }) => entity.categoryCode;

/** Loads one part of the data board. Sends a request whenever `query` is a new object. */
function useBoardRequest<Data>(path: string, query?: object, fixed?: object) {
  const { data, error, loading, called, refetch } = useHttpQuery<ResponseEnvelope<Data>>({
    name: 'creditscore',
    url: `/Spectaculars/v1.1/${path}`,
    method: 'POST',
    lazy: true,
    translateRespError: getExplicitErrorIfNoData,
  });

  // The fixed values are spread last and win over equal keys of the query.
  const send = (requestQuery: object) => refetch({ data: { ...requestQuery, ...fixed } });
  // Lets the effect use the latest refetch and fixed values without depending on them. Some
  // callers pass a new object literal as `fixed` on each render, which as a dependency would send
  // a request each time.
  const sendNew = useEffectEvent(send);
  useEffect(() => {
    if (query) void sendNew(query);
  }, [query]);

  // Turns a null payload into undefined, so that callers have one empty value to check.
  return { data: data?.data ?? undefined, error, loading, called, send: () => query && send(query) };
}
