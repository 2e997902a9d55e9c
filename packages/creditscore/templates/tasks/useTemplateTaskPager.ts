import { type PageData, type ResponseEnvelope, recordPages } from '@pelloq/http';
import { useCreditList } from '../../service/requests';
import type { TemplateKind, TemplateTaskItem, TemplateTaskQuery } from './taskRecords';

/** A task with the moment, in milliseconds, at which its rating ends. */
export type DatedTask = TemplateTaskItem & { deadline?: number };

const paths = { company: 'org', project: 'project' };

export function useTemplateTaskPager(kind: TemplateKind, filter: TemplateTaskQuery) {
  const { pager, search } = useCreditList<DatedTask, TemplateTaskQuery>({
    url: `/result/v1/template/${paths[kind]}/pageList`,
    filter,
    mapPagingResult: datedPage,
  });
  return { pager, changeParam: search };
}

const { mapPagingResult: pageOf } = recordPages<DatedTask>();

function datedPage(answer: ResponseEnvelope<PageData<DatedTask>>) {
  const { list, total } = pageOf?.(answer) ?? {};
  const now = Date.now();
  const dated = (task: TemplateTaskItem): DatedTask => ({
    ...task,
    deadline: typeof task.ratingDateEndDiff === 'number' ? now + task.ratingDateEndDiff * 1000 : undefined,
  });
  return { list: Array.isArray(list) ? list.map(dated) : [], total };
}
