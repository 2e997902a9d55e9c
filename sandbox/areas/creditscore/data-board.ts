/*
 * Computes the purchaser's data board from the assessments in force and the sample warnings. One
 * permission check guards the routes, and the request body becomes the query. Apart from the
 * category list, each endpoint narrows its records with `filterRecords`, directly or through
 * `getWorstWarnings`, and then counts, averages or ranks them. Nothing is kept between requests,
 * so a new assessment or approval shows in the next answer.
 */
import type { MiddlewareHandler } from 'hono';
import { dataOnly } from '../../envelopes';
import type { Env, Services } from '../../services';
import { purchaseCategories } from '../master-data/categories';
import { requirePermission } from './access';
import type { Assessment } from './assessment-records';
import type { Assessments } from './assessments';
import { suppliers } from './master-data';
import { CREDIT, PERFORMANCE } from './rules';
import { getAverageScore, isScoredByPurchaser } from './standing';
import { warnings } from './supplier-samples';

/**
 * This and the next code are the warning types that the dictionary labels under `RuleSubtypeEnum`.
 */
const CREDIT_WARNING = 22;
const PERFORMANCE_WARNING = 23;

/**
 * The fields that `filterRecords` reads, so that it takes both assessments and warnings and
 * returns the type it was given.
 */
type Subject = Pick<Assessment, 'time' | 'organizationCode' | 'projectCode' | 'categoryCode'>;

type BoardQuery = {
  organizationCode?: string;
  categoryCodeList?: string[];
  projectCodeList?: number[];
  /** Category for the score trend. */
  categoryCode?: string;
  year?: number;
  /** From 1 to 12. Undefined for the whole year. */
  month?: number;
  warningType?: number;
};

const twoDigits = (number: number) => String(number).padStart(2, '0');

/** Returns the past days of a month, or the past months of a year. */
function getDates({ year = 0, month }: BoardQuery) {
  const today = new Date();
  // Day 0 of the next month is the last day of the requested one: 2024 with month 2 gives 29.
  const count = month ? new Date(year, month, 0).getDate() : 12;
  // A whole year yields the first day of each month, so the current month counts as soon as it has
  // begun.
  return Array.from({ length: count }, (_, index) => (month ? [month, index + 1] : [index + 1, 1]))
    .filter(([ofMonth, day]) => new Date(year, ofMonth - 1, day) <= today)
    .map(([ofMonth, day]) => `${year}-${twoDigits(ofMonth)}-${twoDigits(day)}`);
}

/** Filters records by organisation, project and category, and omits those after the requested month. */
function filterRecords<Record extends Subject>(records: Record[], query: BoardQuery) {
  // A missing month means December, and missing organisation or category values become an empty
  // prefix that matches everything. The year has no such default: 0 produces an end that sorts
  // before present-day times, so nothing matches.
  const { year = 0, month = 12, organizationCode = '', categoryCode: category = '' } = query;
  const { projectCodeList: places = [], categoryCodeList: categories = [] } = query;
  // Times are compared as text. "2024-05-32" sorts after any time on 31 May and before 1 June,
  // whatever the length of the month. There is no lower bound, so records from earlier months and
  // years stay in.
  const end = `${year}-${twoDigits(month)}-32`;
  return records.filter(
    record =>
      record.time < end &&
      record.organizationCode.startsWith(organizationCode) &&
      (places.length === 0 || places.includes(Number(record.projectCode))) &&
      (record.categoryCode ?? '').startsWith(category) &&
      (categories.length === 0 || categories.some(code => record.categoryCode?.startsWith(code))),
  );
}

/** Returns the most severe warning of each supplier, the most severe first. */
const getWorstWarnings = (query: BoardQuery) =>
  filterRecords(warnings, query)
    .filter(({ warningType }) => warningType === query.warningType)
    .sort((a, b) => b.warningLevel - a.warningLevel)
    .filter((warning, index, all) => all.findIndex(each => each.supplierCode === warning.supplierCode) === index);

/** Adds the endpoints of the purchaser's data board, which summarises assessments and warnings. */
export function addDataBoardRoutes({ creditscore }: Services, assessments: Assessments) {
  const mayRead: MiddlewareHandler<Env> = requirePermission('quessa_evaluation-result_protection-realtime');
  // Each endpoint supplies only a function from query to data; reading the body, checking the
  // permission and wrapping the answer happen here.
  const addRoute = (path: string, read: (query: BoardQuery) => unknown) =>
    creditscore.post(`/Spectaculars/v1.1/${path}`, mayRead, async c => c.json(dataOnly(read(await c.req.json()))));

  addRoute('supplierDataSummary', query => {
    const assessed = filterRecords(assessments.listInForce(), query);
    // Turns a top category's name into its code and counts by prefix, so records in its
    // subcategories are included.
    const countIn = (category: string) => {
      const { code = '' } = topCategories.find(({ name }) => name === category) ?? {};
      return countSuppliers(assessed.filter(({ categoryCode }) => categoryCode?.startsWith(code)));
    };
    // These numbers count suppliers, not assessments. A supplier assessed in two categories counts
    // in both, so the four category counts can exceed `supplierAssessCount`.
    return {
      supplierAssessCount: countSuppliers(assessed),
      supplierTotalCount: suppliers.length,
      materialCategoryCount: countIn('物资'),
      laborCategoryCount: countIn('劳务分包'),
      professionalCategoryCount: countIn('专业分包'),
      equipmentCategoryCount: countIn('设备'),
      performanceWarningCount: getWorstWarnings({ ...query, warningType: PERFORMANCE_WARNING }).length,
      creditWarningCount: getWorstWarnings({ ...query, warningType: CREDIT_WARNING }).length,
    };
  });

  // Keeps the top categories to which the wanted codes belong, by testing whether a wanted code
  // starts with the top category's code. An empty list returns them all.
  addRoute('categoryDimensionFilter', ({ categoryCodeList: wanted = [] }) =>
    topCategories
      .filter(({ code }) => !wanted.length || wanted.some(each => each.startsWith(code)))
      .map(({ code, name }) => ({ categoryCode: code, categoryName: name })),
  );

  addRoute('scoreTrend', query => {
    // Any value other than `CREDIT`, including a missing one, charts performance.
    const isCredit = query.warningType === CREDIT;
    const judged = filterRecords(
      assessments.listInForce().filter(isScoredByPurchaser(isCredit ? CREDIT : PERFORMANCE)),
      query,
    );
    // Compares whole days for a month but only "yyyy-mm" for a year. The points of a year are
    // dated the first, so comparing days would leave out the rest of each month.
    const upTo = query.month ? 'yyyy-mm-dd'.length : 'yyyy-mm'.length;
    const ratingScoreList = getDates(query).flatMap(timeScale => {
      // Every point covers all assessments up to its date, not just those made on it. Dates before
      // the first assessment are dropped, since `Math.max` of no scores would be -Infinity.
      const known = judged.filter(({ time }) => time.slice(0, upTo) <= timeScale.slice(0, upTo));
      if (known.length === 0) return [];
      const scores = known.map(({ score }) => score);
      // Credit scores start at 100 points and are reduced by deductions.
      const base = isCredit ? 100 : 0;
      // With credit scores of -5 and -12, the maximum is 100 - 5 = 95 and the minimum 100 - 12 =
      // 88.
      return {
        timeScale,
        maxScore: base + Math.max(...scores),
        averageScore: base + (getAverageScore(known) ?? 0),
        minScore: base + Math.min(...scores),
      };
    });
    return { ratingScoreList };
  });

  addRoute('performanceScoreData', query => {
    const judged = filterRecords(assessments.listInForce().filter(isScoredByPurchaser(PERFORMANCE)), query);
    return [...new Set(judged.map(({ supplierCode }) => supplierCode))]
      .map(code => {
        // The codes come from `judged` itself, so `own` has at least one record and `own[0]`
        // exists. Its names stand for the supplier even if other records belong to another project
        // or category.
        const own = judged.filter(({ supplierCode }) => supplierCode === code);
        const { supplierName, categoryName, organizationName } = own[0];
        return { supplierName, categoryName, organizationName, score: getAverageScore(own) ?? 0 };
      })
      .sort((a, b) => b.score - a.score)
      .slice(0, 10);
  });

  // The warnings arrive sorted by severity with one per supplier, so the slice keeps the ten most
  // severe. The supplier's code is replaced by the name.
  addRoute('warning', query =>
    getWorstWarnings(query)
      .slice(0, 10)
      .map(({ supplierCode, ...warning }) => ({
        ...warning,
        supplierName: suppliers.find(supplier => supplier.supplierCode === supplierCode)?.supplierName,
      })),
  );
}

/**
 * The handlers above read these two constants only when a request arrives, by which time the
 * module has finished loading.
 */
const topCategories = purchaseCategories.filter(({ parentId }) => parentId === null);
const countSuppliers = (records: Assessment[]) => new Set(records.map(({ supplierCode }) => supplierCode)).size;
