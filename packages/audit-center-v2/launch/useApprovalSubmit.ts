/*
 * Sends the approval request, through `saveAndSubmitForApproval` if a save function is given and
 * directly otherwise. `send` throws for each kind of failure, so the success message and
 * `onSubmitted` are reached only if the submission counts as sent.
 */
import { createResponseCodeCheck, getErrorUnlessSuccess } from '@pelloq/http';
import { wasErrorShown } from '@pelloq/http/core';
import { toWriteRequest, useWrite } from '@pelloq/records/write';
import { Toast } from '@pelloq/ui-kit/toast';
import { AppURL } from '../paths';
import { useHttpClientWrap } from '../requests';
import type { ApprovalLaunchFlowParams, ApprovalSubmitRequest } from '../routes';
import { saveAndSubmitForApproval } from './saveAndSubmitForApproval';

/** Submits an approval. If `submitAction` is given, it saves the business record first. */
export function useApprovalSubmit(
  { submitAction, nodeCode, businessSysNo }: ApprovalLaunchFlowParams,
  onSubmitted: () => void,
) {
  const write = useHttpClientWrap(toWriteRequest({ url: AppURL.INSTANCE.SUBMIT }));

  async function send(request: ApprovalSubmitRequest) {
    // An error that was already shown is passed on unchanged, so that it can still be recognized
    // as such. Others get a general message.
    const response = await write({ data: request }).catch(error => {
      throw wasErrorShown(error) ? error : new Error('提交失败');
    });
    // A response can arrive and still report a failure. The code check runs only if the first
    // check finds no error.
    const responseError = getErrorUnlessSuccess(response) ?? createResponseCodeCheck(200)(response);
    if (responseError) throw responseError;
  }

  const { run, running } = useWrite(
    async (request: ApprovalSubmitRequest) => {
      // False means that `save` ended without calling `next`, so there is neither a success
      // message nor a new error.
      if (submitAction && !(await saveAndSubmitForApproval(submitAction, request, send))) return;
      if (!submitAction) await send(request);
      Toast.success('提交成功');
      onSubmitted();
    },
    { failed: '提交失败', subject: businessSysNo && `launch ${nodeCode} ${businessSysNo}` },
  );

  return { submit: run, submitLoading: running };
}
