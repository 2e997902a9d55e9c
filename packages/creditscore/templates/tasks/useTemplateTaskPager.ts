import { errorUnlessGiven } from '@pelloq/http';
import { useCreditList } from '../../service/requests';
import type { TemplateKind, TemplateTaskItem, TemplateTaskQuery } from './taskRecords';

/** Task with the end of its rating period, as a timestamp in milliseconds. */
export type DatedTask = TemplateTaskItem & { deadline?: number };

const paths = { company: 'org', project: 'project' };

export function useTemplateTaskPager(kind: TemplateKind, filter: TemplateTaskQuery) {
  const { pager, search } = useCreditList<DatedTask, TemplateTaskQuery>({
    url: `/result/v1/template/${paths[kind]}/pageList`,
    translateRespError: errorUnlessGiven,
    onFocus: true,
    filter,
    mapRow: withDeadline,
  });
  return { pager, changeParam: search };
}

const withDeadline = (task: TemplateTaskItem): DatedTask => ({
  ...task,
  deadline: typeof task.ratingDateEndDiff === 'number' ? Date.now() + task.ratingDateEndDiff * 1000 : undefined,
});
