import { useHttpClient } from '@pelloq/http';
import { useEffect, useEffectEvent, useState } from 'react';
import { AppURL } from '../paths';
import type { AuthType } from '../routes';
import { useAuthFrom } from '../user/useAuthFrom';
import { type FaceResultReply, PollingAuthResult, verdictOf } from './faceVerdict';

const pause = 2000;
/** Requests sent and answers without a verdict, counted together: six quick answers, or 22 seconds of slow ones. */
const mostSteps = 10;

/**
 * Asks for the verdict on a face check until there is one, every two seconds and without waiting for slow answers. In the
 * end it counts as failed, unless an answer on its way says otherwise.
 */
export function usePollingAuthResult(authType: AuthType, orderNo: string, isWanted: boolean) {
  const [pollingResult, setPollingResult] = useState<PollingAuthResult>(PollingAuthResult.unknown);
  const ask = useEffectEvent(useFaceResultRequest(authType, orderNo));

  useEffect(() => {
    if (!isWanted) return;
    let steps = 0;
    let isDecided = false;
    let timer = setTimeout(poll, pause);

    function goOn() {
      clearTimeout(timer);
      steps++;
      if (steps <= mostSteps) timer = setTimeout(poll, pause);
      else setPollingResult(PollingAuthResult.failed);
    }

    async function poll() {
      goOn();
      const verdict = await ask();
      if (isDecided) return;
      if (verdict === PollingAuthResult.unknown) return goOn();
      isDecided = true;
      clearTimeout(timer);
      setPollingResult(verdict);
    }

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
