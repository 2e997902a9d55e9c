import type { FilterCondition } from '../filterCondition';
import type { OrganizationChoice, OrganizationPath, ProjectRow } from '../service/masterData';

/** A month counted from 1, or a whole year. */
export type BoardDate = { year: number; month?: number };

/** What the board is about. */
export type BoardFilter = Pick<FilterCondition, 'headerIndex' | 'nodeMap'> & {
  date: BoardDate;
  /** The first of the user's organisations unless another is chosen. */
  organization?: OrganizationChoice;
  path: OrganizationPath;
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
  /** A day such as "2027-01-31". */
  timeScale: string;
  maxScore?: number;
  averageScore?: number;
  minScore?: number;
};
export type ScoreTrend = { ratingScoreList?: ScoreTrendPoint[] };

export type PerformanceScoreItem = {
  supplierName?: string;
  categoryName?: string;
  score?: number;
  organizationName?: string;
};

export type WarningItem = { supplierName?: string; warningLevelDesc?: string; organizationName?: string };
