/*
 * Sends an approval request to the service, either to check it or to submit it. Both go through
 * `send`, which turns the outcome into true or null, so callers have to test the result instead of
 * catching errors.
 */
import { createResponseCodeCheck, getCheckedData, type ResponseEnvelope, useHttpClient } from '@pelloq/http';
import { wasErrorShown } from '@pelloq/http/core';
import { toWriteRequest } from '@pelloq/records/write';
import { Toast } from '@pelloq/ui-kit/toast';

/**
 * Returns the functions that check and submit an approval request. They show errors to the user instead of rejecting.
 */
export function useAuditFlowSubmit() {
  const check = useHttpClient<ResponseEnvelope>(toWriteRequest({ url: '/auditMgt/auditFlow/checkAuditFlowInstance' }));
  const submit = useHttpClient<ResponseEnvelope>(
    toWriteRequest({ url: '/auditMgt/auditFlow/submitAuditFlowInstance' }),
  );

  async function send(request: typeof check, instance: object) {
    try {
      // The body is a list, even for one instance. The response is checked inside the `try`, so a
      // failure there ends in the same `catch`.
      getCheckedData(createResponseCodeCheck(0), await request({ data: [instance] }));
      return true;
    } catch (error) {
      if (!wasErrorShown(error)) Toast.fail((error as Error).message || '请求错误');
      return null;
    }
  }

  return {
    sendCheckHttpRq: (instance: object) => send(check, instance),
    sendSubmitHttpRq: (instance: object) => send(submit, instance),
  };
}
