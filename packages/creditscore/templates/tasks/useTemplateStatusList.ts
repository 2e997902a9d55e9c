import { getExplicitErrorIfNoData, type ResponseEnvelope, useHttpQuery } from '@pelloq/http';

export type TemplateStatusOption = { code: number; desc: string };

export const ALL_STATUSES_CODE = 0;

/** Loads the statuses that tasks can be filtered by. The list is empty until they have loaded. */
export function useTemplateStatusList() {
  const { data, refetch } = useHttpQuery<ResponseEnvelope<TemplateStatusOption[]>>({
    name: 'creditscore',
    url: '/result/v1/template/statusList',
    translateRespError: getExplicitErrorIfNoData,
  });
  const statusList = data?.data ? [{ code: ALL_STATUSES_CODE, desc: '全部评价' }, ...data.data] : [];
  return { statusList, refetch };
}
