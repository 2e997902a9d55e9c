/*
 * Queries the record of one approval by its instance ID, with the ID in the body of a POST
 * request. For an empty ID, the query gets undefined instead of request data.
 */
import { AppURL } from '../paths';
import type { ApprovalInstanceRecord } from '../records';
import { useParameterizedQuery } from '../requests';

export const useApprovalInstanceRecord = (processInstanceId: string) =>
  useParameterizedQuery<ApprovalInstanceRecord>(
    { url: AppURL.INSTANCE.RECORD, method: 'POST' },
    processInstanceId ? { data: { processInstanceId } } : undefined,
  );
