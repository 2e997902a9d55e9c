/*
 * Asks the service to delete the account and then ends the session on the phone. `useLogOffAction`
 * runs the plain request from `useLogOff` through `useWrite`, which gives the screen one handler
 * and a running flag.
 */
import { getDataOrThrow, useHttpClient } from '@pelloq/http';
import { wasErrorShown } from '@pelloq/http/core';
import { createSameSignInCheck } from '@pelloq/http/session';
import { toWriteRequest, useWrite } from '@pelloq/records/write';
import { Toast } from '@pelloq/ui-kit/toast';
import { AppURL } from '../../constants';
import { signOut } from '../../session';
import { clearLoginNameHashes } from '../../session/previousUser';

export function useLogOff() {
  const post = useHttpClient(toWriteRequest({ name: 'ucenter', url: AppURL.USER.USER_LOG_OFF }));
  return { logOff: async () => getDataOrThrow((await post()).data) };
}

/** Deletes the user's account, then signs the user out. */
export function useLogOffAction() {
  const { logOff } = useLogOff();

  const { run: onPressLogOff, running: isLoggingOff } = useWrite(
    () => {
      // Taken before the request, because the user may have signed in again by the time the answer
      // arrives, and that newer session must not be ended.
      const isSameSignIn = createSameSignInCheck();
      return logOff().then(
        () => {
          Toast.success('注销成功!');
          if (isSameSignIn()) signOut();
          // Forgets the user's login names, because another person can now register with them.
          clearLoginNameHashes();
        },
        (failure: Error) => {
          // An error that has already been shown gets no second toast.
          if (!wasErrorShown(failure)) Toast.warning(failure.message || '注销失败');
        },
      );
    },
    { subject: 'account cancellation' },
  );

  return { onPressLogOff, isLoggingOff };
}
