import type { ApprovalLaunchFlowParams, ApprovalSubmitRequest } from '../routes';

export type SubmitAction = NonNullable<ApprovalLaunchFlowParams['submitAction']>;

/**
 * Gives whether it was sent: who can't save the record says so, and doesn't ask for more. The launch runs as long as a
 * `save` that awaits its `next`, which ends also when the launch screen has been left. A launch that failed can be tried
 * again only then.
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
          void Promise.allSettled([saving]).then(() => reject(failure));
          return false;
        },
      );
    });
    const settle = () => isSent || resolve(false);
    saving?.then(settle, settle);
  });
}
