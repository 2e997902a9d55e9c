import { getDataOrThrow, useHttpClient } from '@pelloq/http';
import { createSameSignInCheck } from '@pelloq/http/session';
import { toWriteRequest, useWrite } from '@pelloq/records/write';
import { Toast } from '@pelloq/ui-kit/toast';
import { signOut } from '../session';

/** Changes the phone number or password that the user signs in with, then signs them out to log in again. */
export function useCredentialsChange(operation: 'updateMobile' | 'updatePassword', done: string) {
  const post = useHttpClient(toWriteRequest({ name: 'ucenter', url: `/ifs/ostrel/app/client/v1/user/${operation}` }));

  return useWrite(async (change: object) => {
    const isSameSignIn = createSameSignInCheck();
    getDataOrThrow((await post({ data: change })).data);
    Toast.success(done);
    if (isSameSignIn()) signOut();
  });
}
