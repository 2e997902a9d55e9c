import type { ApprovalLaunchFlowParams, ApprovalSubmitRequest } from '../routes';

export type SubmitAction = NonNullable<ApprovalLaunchFlowParams['submitAction']>;

/** Gives whether it was sent: who can't save the record says so, and doesn't ask for more. */
export function saveAndSend(
  save: SubmitAction,
  request: ApprovalSubmitRequest,
  send: (request: ApprovalSubmitRequest) => Promise<void>,
) {
  return new Promise<boolean>((resolve, reject) => {
    let isSent = false;
    const saving = save(request, saved => {
      isSent = true;
      const sending = send(saved);
      sending.then(() => resolve(true), reject);
      return sending.then(
        () => true,
        () => false,
      );
    });
    const settle = () => isSent || resolve(false);
    saving?.then(settle, settle);
  });
}
