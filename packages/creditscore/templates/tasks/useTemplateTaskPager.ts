/*
 * Loads pages of evaluation tasks for one kind and gives each row an absolute deadline. The list
 * hook receives the filter and the row mapper, and its `search` function is returned as
 * `changeParam`.
 */
import { getExplicitErrorIfNoData } from '@pelloq/http';
import { useListFromEvaluationService } from '../../service/requests';
import type { EvaluationKind, TemplateTaskItem, TemplateTaskQuery } from './taskRecords';

/** Task with the end of its rating period, as a timestamp in milliseconds. */
export type TaskWithDeadline = TemplateTaskItem & { deadline?: number };

const paths = { company: 'org', project: 'project' };

export function useTemplateTaskPager(kind: EvaluationKind, filter: TemplateTaskQuery) {
  const { pager, search } = useListFromEvaluationService<TaskWithDeadline, TemplateTaskQuery>({
    url: `/result/v1/template/${paths[kind]}/pageList`,
    translateRespError: getExplicitErrorIfNoData,
    onFocus: true,
    filter,
    mapRow: withDeadline,
  });
  return { pager, changeParam: search };
}

/**
 * Seconds left would go stale while a row is on screen, so they become a point in time: 90 seconds
 * at 1,000,000 ms give 1,090,000. A value of 0 still gives a deadline, namely now.
 */
const withDeadline = (task: TemplateTaskItem): TaskWithDeadline => ({
  ...task,
  deadline: typeof task.ratingDateEndDiff === 'number' ? Date.now() + task.ratingDateEndDiff * 1000 : undefined,
});
