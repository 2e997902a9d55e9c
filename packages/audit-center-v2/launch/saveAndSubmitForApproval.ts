import type { ApprovalLaunchFlowParams, ApprovalSubmitRequest } from '../routes';

export type SubmitAction = NonNullable<ApprovalLaunchFlowParams['submitAction']>;

/**
 * Saves a business record and then sends the request for its approval. Resolves to whether the request was sent.
 *
 * `save` calls `next` to send the request. It can await `next` even if the user has left the screen. If saving fails,
 * `save` shows the error itself and doesn't call `next`. If sending fails, the error is reported only after `save` has
 * finished, so that the user can retry.
 */
export function saveAndSubmitForApproval(
  save: SubmitAction,
  request: ApprovalSubmitRequest,
  send: (request: ApprovalSubmitRequest) => Promise<void>,
) {
  return new Promise<boolean>((resolve, reject) => {
    let isSent = false;
    const saving = save(request, saved => {
      isSent = true;
      return send(saved).then(
        () => {
          resolve(true);
          return true;
        },
        error => {
          void Promise.allSettled([saving]).then(([saved]) => {
            const hasBegun = 'value' in saved && saved.value === true;
            if (hasBegun) resolve(true);
            else reject(error);
          });
          return false;
        },
      );
    });
    const settle = () => isSent || resolve(false);
    saving?.then(settle, settle);
  });
}
