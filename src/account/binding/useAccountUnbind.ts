/*
 * Wraps the partner app unbind request in a write, giving callers a function that runs it and a
 * flag that is true meanwhile.
 */
import { useWrite } from '@pelloq/records/write';
import { usePartnerAppBindingRequests } from '../../partner-apps';

/** Unbinds the user's account from a partner app. */
export function useAccountUnbind() {
  const { unbind } = usePartnerAppBindingRequests();
  const { run: unbindByAppId, running: isUnbinding } = useWrite(unbind, {
    done: '解绑成功！',
    subject: 'unbinding',
    keepsRows: true,
  });

  return { unbindByAppId, isUnbinding };
}
