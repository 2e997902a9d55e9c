/*
 * Wraps two POST-style requests so that callers get the plain data, or an exception if the service
 * reports a failure.
 */
import { getDataOrThrow, useHttpClient } from '@pelloq/http';
import { toWriteRequest } from '@pelloq/records/write';
import { AppURL } from '../paths';
import type { AuthExtraData } from '../routes';

/** Returns the requests that send and verify the SMS code for signing a record. */
export function useWillSmsCode({ bizCode, bizType }: AuthExtraData = {}) {
  const send = useHttpClient({ name: 'agw', url: AppURL.WILL.SMS_CODE, method: 'POST' });
  const verify = useHttpClient(toWriteRequest({ name: 'agw', url: AppURL.WILL.VERIFY_CODE }));

  // Both requests carry the same `bizCode` and `bizType`, which are undefined if the caller has no
  // `extraData`.
  return {
    sendAuthSmsCode: async () => getDataOrThrow((await send({ data: { bizCode, bizType } })).data),
    verifyCode: async (code: string) => getDataOrThrow((await verify({ data: { bizCode, bizType, code } })).data),
  };
}
