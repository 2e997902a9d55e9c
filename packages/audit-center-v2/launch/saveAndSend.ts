import type { ApprovalLaunchFlowParams, ApprovalSubmitRequest } from '../routes';

export type SubmitAction = NonNullable<ApprovalLaunchFlowParams['submitAction']>;

/**
 * Gives whether it was sent: a `save` that fails says so itself, and never calls `next`. That ends also when the launch
 * screen has been left, for a `save` that awaits it. A launch that failed can be tried again once its `save` is over.
 */
export function saveAndSend(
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
        failure => {
          void Promise.allSettled([saving]).then(([saved]) => {
            const hasBegun = 'value' in saved && saved.value === true;
            if (hasBegun) resolve(true);
            else reject(failure);
          });
          return false;
        },
      );
    });
    const settle = () => isSent || resolve(false);
    saving?.then(settle, settle);
  });
}
