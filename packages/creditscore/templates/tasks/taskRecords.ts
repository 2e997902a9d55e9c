import { Colors } from '../../look';

/** Companies are scored as a whole, or for one of their projects. */
export type TemplateKind = 'company' | 'project';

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
  /** Seconds that were left for the rating at the time of the answer. */
  ratingDateEndDiff?: number;
};

/** A `taskType`: such a task is about no project. */
export const WITHOUT_PROJECT = 1;

export type TemplateTaskQuery = {
  sourceType: number;
  searchKey?: string;
  ratingOrganizationCode?: string;
  includeRatingChildrenOrg?: boolean;
  categoryCodelist?: string[];
  statusForUser?: number;
};

type TaskLook = {
  color: string;
  /** What can be done: score, score again, or nothing any more. */
  action?: '评价' | '再次评价' | '已超时';
  /** Whether the card has a button for viewing. */
  hasDetail: boolean;
  opensFor: 'scoring' | 'viewing';
};

export const AWAITS_RATING = 1;

const looks: Record<number, TaskLook> = {
  [AWAITS_RATING]: { color: Colors.PrimaryColor, action: '评价', hasDetail: true, opensFor: 'scoring' },
  10: { color: Colors.AccentColor, action: '已超时', hasDetail: false, opensFor: 'viewing' },
  20: { color: Colors.InfoColor, action: '再次评价', hasDetail: true, opensFor: 'scoring' },
  30: { color: Colors.SuccessColor, hasDetail: true, opensFor: 'viewing' },
};
const otherLook: TaskLook = { color: Colors.SuccessColor, hasDetail: true, opensFor: 'scoring' };

export const taskLook = (status: number) => looks[status] ?? otherLook;
