import { Colors } from '../../look';

/** Whether the evaluation is about a company as a whole or about one project. */
export type EvaluationKind = 'company' | 'project';

export type TemplateTaskItem = {
  id: string | number;
  ratingTemplataId: string | number;
  uniqueId: string | number;
  title: string;
  statusForUser: number;
  statusForUserName?: string;
  taskType?: number;
  organizationName?: string;
  ratingOrganizationName?: string;
  categoryName?: string;
  supplierName?: string;
  projectName?: string;
  cycleStart?: string;
  cycleEnd?: string;
  originatorName?: string;
  ratingScore?: number;
  /** Seconds until the rating period ends, counted from the time of the response. */
  ratingDateEndDiff?: number;
};

/** Value of `taskType` for tasks that aren't about a project. */
export const TASK_TYPE_WITHOUT_PROJECT = 1;

export type TemplateTaskQuery = {
  sourceType: number;
  searchKey?: string;
  ratingOrganizationCode?: string;
  includeRatingChildrenOrg?: boolean;
  categoryCodelist?: string[];
  statusForUser?: number;
};

type TaskDisplay = {
  color: string;
  /** Label of the main button: score, score again, or expired. */
  action?: '评价' | '再次评价' | '已超时';
  /** Whether the card has a button to view the details. */
  hasDetail: boolean;
  opensFor: 'scoring' | 'viewing';
};

export const STATUS_AWAITING_RATING = 1;

const taskDisplays: Record<number, TaskDisplay> = {
  [STATUS_AWAITING_RATING]: { color: Colors.PrimaryColor, action: '评价', hasDetail: true, opensFor: 'scoring' },
  10: { color: Colors.AccentColor, action: '已超时', hasDetail: false, opensFor: 'viewing' },
  20: { color: Colors.InfoColor, action: '再次评价', hasDetail: true, opensFor: 'scoring' },
  30: { color: Colors.SuccessColor, hasDetail: true, opensFor: 'viewing' },
};
const defaultDisplay: TaskDisplay = { color: Colors.SuccessColor, hasDetail: true, opensFor: 'scoring' };

export const getEvaluationTaskDisplay = (status: number) => taskDisplays[status] ?? defaultDisplay;
