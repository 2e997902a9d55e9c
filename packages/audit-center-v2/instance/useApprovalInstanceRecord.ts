import { AppURL } from '../paths';
import type { ApprovalInstanceRecord } from '../records';
import { useAnswerTo } from '../requests';

export const useApprovalInstanceRecord = (processInstanceId: string) =>
  useAnswerTo<ApprovalInstanceRecord>(
    { url: AppURL.INSTANCE.RECORD, method: 'POST' },
    processInstanceId ? { data: { processInstanceId } } : undefined,
  );
