/*
 * Answers the data board's requests with generated figures rather than stored assessments. One
 * permission check guards the routes, and the request body becomes the query that each generator
 * reads. The summary, the trend and the rankings come back empty for an idle month; otherwise they
 * draw from a random source seeded with a part name and the whole query. Within a generator the
 * draws come one after another, so reordering them changes the figures.
 */
import type { MiddlewareHandler } from 'hono';
import { codedDone } from '../../envelopes';
import { createRandom } from '../../random';
import type { Env, Services } from '../../services';
import { purchaseCategories } from '../master-data/categories';
import { requires } from './access';
import { labelOf } from './dictionary';
import { categories, projects, suppliers } from './master-data';

const CREDIT_WARNING = 22;

type BoardQuery = {
  organizationCode?: string;
  categoryCodeList?: string[];
  projectCodeList?: number[];
  /** Of the trend. */
  categoryCode?: string;
  year?: number;
  /** From 1; missing for the whole year. */
  month?: number;
  warningType?: number;
};

/**
 * Pads to two digits, so 3 becomes "03" and the dates sort correctly as text.
 */
const twoDigits = (number: number) => String(number).padStart(2, '0');

/** The days, or the months of a whole year, that have begun. */
function timesOf({ year = 0, month }: BoardQuery) {
  const today = new Date();
  // Day 0 of the following month is the last day of the requested one, because `Date` counts
  // months from 0: for 2024 and month 2 this gives 29. Without a month the count is the twelve
  // months.
  const count = month ? new Date(year, month, 0).getDate() : 12;
  // Makes pairs of month and day. For a whole year each pair is the first day of a month, so the
  // current month is included as soon as it has begun.
  return Array.from({ length: count }, (_, index) => (month ? [month, index + 1] : [index + 1, 1]))
    .filter(([ofMonth, day]) => new Date(year, ofMonth - 1, day) <= today)
    .map(([ofMonth, day]) => `${year}-${twoDigits(ofMonth)}-${twoDigits(day)}`);
}

/** Nobody was scored in the month before the last one. */
function isIdle({ year = 0, month }: BoardQuery) {
  const today = new Date();
  // Counts months across the turn of the year. In January 2025, a query for November 2024 gives 12
  // + 0 + 1 - 11 = 2 and is idle.
  return month !== undefined && (today.getFullYear() - year) * 12 + today.getMonth() + 1 - month === 2;
}

/** The same query has the same answer, any other one its own. */
const randomOf = (query: BoardQuery, part: string) => createRandom(`${part} ${JSON.stringify(query)}`);

function summarise(query: BoardQuery) {
  if (isIdle(query)) return {};
  const { whole } = randomOf(query, 'summary');
  // Both filters together leave 0.3 * 0.4 = 0.12 of the unfiltered numbers.
  const share = (query.projectCodeList?.length ? 0.3 : 1) * (query.categoryCodeList?.length ? 0.4 : 1);
  // Draws from the upper 30 percent of the range and then scales: a draw of 80 with a share of 0.3
  // gives 24.
  const upTo = (most: number) => Math.round(whole(most * 0.7, most) * share);
  // The positions match the four category counts below. Their sum is the number of assessed
  // suppliers, so the parts agree with the total.
  const counts = [upTo(96), upTo(58), upTo(47), upTo(23)];
  const assessed = counts.reduce((sum, count) => sum + count, 0);
  return {
    supplierAssessCount: assessed,
    supplierTotalCount: assessed + upTo(60),
    materialCategoryCount: counts[0],
    laborCategoryCount: counts[1],
    professionalCategoryCount: counts[2],
    equipmentCategoryCount: counts[3],
    performanceWarningCount: upTo(14),
    creditWarningCount: upTo(9),
  };
}

function trendOf(query: BoardQuery) {
  if (isIdle(query)) return [];
  const { between } = randomOf(query, 'trend');
  let average = between(80, 88);
  return timesOf(query).map(timeScale => {
    // A random walk: each point moves at most 2.5 from the one before and stays within 74 to 92,
    // so 91 + 2.5 becomes 92.
    average = Math.max(74, Math.min(average + between(-2.5, 2.5), 92));
    // Rounds 84.26 to 84.3. It is applied to the output only, so `average` carries its full
    // precision to the next point.
    const oneDecimal = (score: number) => Math.round(score * 10) / 10;
    return {
      timeScale,
      maxScore: oneDecimal(Math.min(100, average + between(5, 9))),
      averageScore: oneDecimal(average),
      minScore: oneDecimal(average - between(7, 14)),
    };
  });
}

const SILVER = 30;
/**
 * Lower ratings are better here. A rating of exactly 30 is in both lists, and suppliers without a
 * rating are in neither.
 */
const praised = suppliers.filter(({ rating }) => rating && rating <= SILVER);
const warned = suppliers.filter(({ rating }) => rating && rating >= SILVER);

/** Ten of the suppliers, or fewer where only some categories are asked for, with one of their projects' organisations. */
function topOf(query: BoardQuery, part: string, among: typeof suppliers) {
  if (isIdle(query)) return [];
  const { whole } = randomOf(query, part);
  const { categoryCodeList: wanted = [], projectCodeList: places = [] } = query;
  // Matches by prefix, so asking for a category also brings in those whose codes begin with its
  // code. An empty list accepts every category.
  const fitting = categories.filter(({ code }) => wanted.length === 0 || wanted.some(each => code.startsWith(each)));
  const near = projects.filter(
    ({ organizationCode, projectSysNo }) =>
      organizationCode.startsWith(query.organizationCode ?? '') &&
      (places.length === 0 || places.includes(projectSysNo)),
  );
  const start = whole(0, among.length - 1);
  // No fitting project means no rows, which also avoids a remainder by zero on `near`. Suppliers
  // and categories advance by three per row and wrap around: with ten suppliers and a start of 8,
  // the positions are 8, 1, 4.
  return Array.from({ length: near.length > 0 ? 10 : 0 }, (_, index) => ({
    supplierName: among[(start + index * 3) % among.length].supplierName,
    categoryName: fitting[(start + index * 3) % fitting.length].name,
    organizationName: near[(start + index) % near.length].organizationName,
  }));
}

/** What the purchaser's data board sums up. */
export function addDataBoard({ creditscore }: Services) {
  const mayRead: MiddlewareHandler<Env> = requires('quessa_evaluation-result_protection-realtime');
  const answer = (path: string, read: (query: BoardQuery) => unknown) =>
    creditscore.post(`/Spectaculars/v1.1/${path}`, mayRead, async c => c.json(codedDone(read(await c.req.json()))));

  answer('supplierDataSummary', summarise);
  // The prefix test runs the other way round here: a wanted code of "0102" keeps the top category
  // "01" that it belongs to.
  answer('categoryDimensionFilter', ({ categoryCodeList: wanted = [] }) =>
    purchaseCategories
      .filter(
        ({ parentId, code }) => parentId === null && (!wanted.length || wanted.some(each => each.startsWith(code))),
      )
      .map(({ code, name }) => ({ categoryCode: code, categoryName: name })),
  );
  answer('scoreTrend', query => ({ ratingScoreList: trendOf(query) }));
  // Scores fall by 0.9 per row, from 98.6 to 90.5 for the tenth. Rounding removes floating-point
  // remainders.
  answer('performanceScoreData', query =>
    topOf(query, 'scores', praised).map((row, index) => ({
      ...row,
      score: Math.round((98.6 - index * 0.9) * 10) / 10,
    })),
  );
  answer('warning', query => {
    // Four rows share a level: rows 0 to 3 get the first, 4 to 7 the second, and 8 and 9 the
    // third, so the list runs from the most to the least severe.
    const levels = query.warningType === CREDIT_WARNING ? [60, 50, 40] : [30, 20, 10];
    return topOf(query, 'warnings', warned).map((row, index) => ({
      ...row,
      warningLevelDesc: labelOf('WarningLevelEnum', levels[Math.floor(index / 4)]),
    }));
  });
}
