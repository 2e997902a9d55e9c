import { writing } from '@pelloq/business/write';
import { type ResponseEnvelope, useHttpClient } from '@pelloq/http';
import { wasTold } from '@pelloq/http/core';
import { Toast } from '@pelloq/ui-kit/toast';

const GOOD = 0;
const failed = '请求错误';

/** Asks whether an approval can begin, and begins it. Neither rejects: the user is told why not. */
export function useAuditFlowSubmit() {
  const check = useHttpClient<ResponseEnvelope>(writing({ url: '/auditMgt/auditFlow/checkAuditFlowInstance' }));
  const submit = useHttpClient<ResponseEnvelope>(writing({ url: '/auditMgt/auditFlow/submitAuditFlowInstance' }));

  async function send(request: typeof check, instance: object) {
    try {
      const { data: answer } = await request({ data: [instance] });
      if (answer?.code === GOOD) return true;
      Toast.fail(answer?.desc || failed);
    } catch (failure) {
      if (!wasTold(failure)) Toast.fail((failure as Error).message || failed);
    }
    return null;
  }

  return {
    sendCheckHttpRq: (instance: object) => send(check, instance),
    sendSubmitHttpRq: (instance: object) => send(submit, instance),
  };
}
