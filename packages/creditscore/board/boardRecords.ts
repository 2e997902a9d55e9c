/*
 * Types that the dashboard's filters, charts and tables share: `BoardFilter` holds what the user
 * has chosen, and the others describe the records shown for it. Counts and scores are optional, so
 * code that displays them has to handle a missing value.
 */
import type { FilterCondition } from '../filterCondition';
import type { OrganizationChoice, OrganizationPath, ProjectRow } from '../service/masterData';

/** Month from 1 to 12, or a whole year if there is no month. */
export type BoardDate = { year: number; month?: number };

export type BoardFilter = Pick<FilterCondition, 'headerIndex' | 'nodeMap'> & {
  date: BoardDate;
  /** Selected organisation. Defaults to the user's first organisation. */
  organization?: OrganizationChoice;
  path: OrganizationPath;
  /**
   * These belong to the selected organisation, so a change of `organization` has to empty this
   * list in the same step.
   */
  projects: ProjectRow[];
};

export type SupplierDataSummary = Partial<
  Record<
    | 'supplierAssessCount'
    | 'supplierTotalCount'
    | 'materialCategoryCount'
    | 'laborCategoryCount'
    | 'professionalCategoryCount'
    | 'equipmentCategoryCount'
    | 'performanceWarningCount'
    | 'creditWarningCount',
    number
  >
>;

export type OneLevelCategory = { categoryCode: string; categoryName: string };

export type ScoreTrendPoint = {
  /** Date, formatted like "2027-01-31". */
  timeScale: string;
  maxScore?: number;
  averageScore?: number;
  minScore?: number;
};
/**
 * The list itself may be missing too, which is not the same as an empty one.
 */
export type ScoreTrend = { ratingScoreList?: ScoreTrendPoint[] };

export type PerformanceScoreItem = {
  supplierName?: string;
  categoryName?: string;
  score?: number;
  organizationName?: string;
};

export type WarningItem = { supplierName?: string; warningLevelDesc?: string; organizationName?: string };
