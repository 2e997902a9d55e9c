/*
 * Loads the group procurement plans through the shared record-list hook, with response errors
 * translated by `getExplicitErrorIfNoData`.
 */
import { getExplicitErrorIfNoData, useRecordList } from '@pelloq/http';
import { AppURL } from '../constants';
import type { CollectPlanRecord } from './plan';

export const useGroupProcurementPlanPaging = () =>
  useRecordList<CollectPlanRecord>({
    name: 'quarn',
    url: AppURL.HOME.COLLECTPLAN_LIST,
    translateRespError: getExplicitErrorIfNoData,
  });
