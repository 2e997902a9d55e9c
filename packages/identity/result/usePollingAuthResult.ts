import { useHttpClient } from '@pelloq/http';
import { useEffect, useEffectEvent, useState } from 'react';
import { AppURL } from '../paths';
import type { AuthType } from '../routes';
import { useAuthFrom } from '../user/useAuthFrom';
import { type FaceResultReply, PollingAuthResult, verdictOf } from './faceVerdict';

const pause = 2000;
const mostRequests = 6;

/**
 * Asks for the verdict on a face check until there is one. With the last request it counts as failed, unless the answer
 * says otherwise.
 */
export function usePollingAuthResult(authType: AuthType, orderNo: string, isWanted: boolean) {
  const [pollingResult, setPollingResult] = useState<PollingAuthResult>(PollingAuthResult.unknown);
  const ask = useEffectEvent(useFaceResultRequest(authType, orderNo));

  useEffect(() => {
    if (!isWanted) return;
    let sent = 0;
    let timer: ReturnType<typeof setTimeout>;

    const askLater = () => {
      timer = setTimeout(async () => {
        sent++;
        if (sent === mostRequests) setPollingResult(PollingAuthResult.failed);
        const verdict = await ask();
        if (verdict !== PollingAuthResult.unknown) setPollingResult(verdict);
        else if (sent < mostRequests) askLater();
      }, pause);
    };
    askLater();
    return () => clearTimeout(timer);
  }, [isWanted]);

  return { pollingResult };
}

/** A request that fails says as little as one that is answered too early. */
function useFaceResultRequest(authType: AuthType, orderNo: string) {
  const { AUTH_FROM: origin } = useAuthFrom();
  const request = useHttpClient<FaceResultReply>({
    name: 'agw',
    ...(authType === 'realName'
      ? { url: AppURL.REAL_NAME.FACE_RESULT, option: { params: { origin, orderNo } } }
      : { url: AppURL.WILL.FACE_RESULT, method: 'POST', option: { parameters: { orderNo } } }),
  });

  return () =>
    request().then(
      ({ data }) => verdictOf(data),
      () => PollingAuthResult.unknown,
    );
}
