import { errorByCode, errorBySuccess } from '@pelloq/http';
import { wasTold } from '@pelloq/http/core';
import { useWrite, writing } from '@pelloq/records/write';
import { Toast } from '@pelloq/ui-kit/toast';
import { AppURL } from '../paths';
import { useHttpClientWrap } from '../requests';
import type { ApprovalLaunchFlowParams, ApprovalSubmitRequest } from '../routes';
import { saveAndSend } from './saveAndSend';

/** Launches an approval, after `submitAction` where the business record has to be saved first. */
export function useApprovalSubmit(
  { submitAction, nodeCode, businessSysNo }: ApprovalLaunchFlowParams,
  onSubmitted: () => void,
) {
  const write = useHttpClientWrap(writing({ url: AppURL.INSTANCE.SUBMIT }));

  async function send(request: ApprovalSubmitRequest) {
    const answer = await write({ data: request }).catch(failure => {
      throw wasTold(failure) ? failure : new Error('提交失败');
    });
    const refusal = errorBySuccess(answer) ?? errorByCode(200)(answer);
    if (refusal) throw refusal;
  }

  const { run, running } = useWrite(
    async (request: ApprovalSubmitRequest) => {
      if (submitAction && !(await saveAndSend(submitAction, request, send))) return;
      if (!submitAction) await send(request);
      Toast.success('提交成功');
      onSubmitted();
    },
    { failed: '提交失败', subject: businessSysNo && `launch ${nodeCode} ${businessSysNo}` },
  );

  return { submit: run, submitLoading: running };
}
