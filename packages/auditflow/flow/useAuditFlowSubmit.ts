import { dataUnless, errorByCode, type ResponseEnvelope, useHttpClient } from '@pelloq/http';
import { wasTold } from '@pelloq/http/core';
import { writing } from '@pelloq/records/write';
import { Toast } from '@pelloq/ui-kit/toast';

/** Asks whether an approval can begin, and begins it. Neither rejects: the user is told why not. */
export function useAuditFlowSubmit() {
  const check = useHttpClient<ResponseEnvelope>(writing({ url: '/auditMgt/auditFlow/checkAuditFlowInstance' }));
  const submit = useHttpClient<ResponseEnvelope>(writing({ url: '/auditMgt/auditFlow/submitAuditFlowInstance' }));

  async function send(request: typeof check, instance: object) {
    try {
      dataUnless(errorByCode(0), await request({ data: [instance] }));
      return true;
    } catch (failure) {
      if (!wasTold(failure)) Toast.fail((failure as Error).message || '请求错误');
      return null;
    }
  }

  return {
    sendCheckHttpRq: (instance: object) => send(check, instance),
    sendSubmitHttpRq: (instance: object) => send(submit, instance),
  };
}
