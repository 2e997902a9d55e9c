import { errorByCode, type PageData, type ResponseEnvelope, recordPages, useQueryPaging } from '@pelloq/http';
import { AppURL } from '../constants';
import type { CollectPlanRecord } from './plan';

export function useGroupProcurementPlanPaging() {
  const pager = useQueryPaging<CollectPlanRecord, ResponseEnvelope<PageData<CollectPlanRecord>>>(
    { name: 'quarn', url: AppURL.HOME.COLLECTPLAN_LIST, method: 'POST', option: { data: { param: {} } } },
    { ...recordPages<CollectPlanRecord>(), translateRespError: errorByCode(200) },
  );
  return { pager };
}
