import { getDataOrThrow } from '@pelloq/http';
import { toWriteRequest } from '@pelloq/records/write';
import { ApprovalStatus } from '../codes';
import { AppURL } from '../paths';
import type { ApprovalInstanceRecord } from '../records';
import { useHttpClientWrap } from '../requests';

/**
 * Returns a function that checks whether a business record can be submitted for approval: it has no approval yet, or
 * the last one was rejected or cancelled. Also resolves after the user has left the screen.
 */
export function useCheckCanSubmitForApproval() {
  const requestId = useHttpClientWrap<string>(toWriteRequest({ url: AppURL.INSTANCE.LAST_INSTANCE_ID }));
  const requestRecord = useHttpClientWrap<ApprovalInstanceRecord>(toWriteRequest({ url: AppURL.INSTANCE.RECORD }));

  return async (auditNodeCode: string, bizId: string) => {
    // Doesn't check whether the response is an error, because the service also responds with one if there is no
    // approval.
    const { data: processInstanceId } = (await requestId({ data: { auditNodeCode, bizId } })).data;
    if (!processInstanceId) return true;
    const status = getDataOrThrow((await requestRecord({ data: { processInstanceId } })).data)?.processStatus;
    return status === ApprovalStatus.REJECT || status === ApprovalStatus.CANCEL;
  };
}
