import { useHttpClient } from '@pelloq/http';
import { useEffect, useEffectEvent, useState } from 'react';
import { AppURL } from '../paths';
import type { AuthType } from '../routes';
import { useAuthFrom } from '../user/useAuthFrom';
import { type FaceResultReply, PollingAuthResult, parseFaceCheckStatus } from './faceCheckStatus';

const POLL_INTERVAL = 2000;
/**
 * Polling ends when this number is exceeded. Each sent request and each response without a result counts as one step.
 * With fast responses that means six requests. With slow ones, polling ends after 22 seconds.
 */
const MAX_STEPS = 10;

/**
 * Requests the result of a face check every two seconds, without waiting for slow responses. Returns a failure as soon
 * as the last request has been sent. A response that arrives later can still change the result.
 */
export function usePollingAuthResult(authType: AuthType, orderNo: string, isEnabled: boolean) {
  const [pollingResult, setPollingResult] = useState<PollingAuthResult>(PollingAuthResult.unknown);
  const requestResult = useEffectEvent(useFaceResultRequest(authType, orderNo));

  useEffect(() => {
    if (!isEnabled) return;
    let steps = 0;
    let isDecided = false;
    let timer = setTimeout(poll, POLL_INTERVAL);

    function scheduleNext() {
      clearTimeout(timer);
      steps++;
      if (steps <= MAX_STEPS) timer = setTimeout(poll, POLL_INTERVAL);
      else setPollingResult(PollingAuthResult.failed);
    }

    async function poll() {
      scheduleNext();
      const result = await requestResult();
      if (isDecided) return;
      if (result === PollingAuthResult.unknown) return scheduleNext();
      isDecided = true;
      clearTimeout(timer);
      setPollingResult(result);
    }

    return () => clearTimeout(timer);
  }, [isEnabled]);

  return { pollingResult };
}

/**
 * Returns a function that requests the result of the face check once. A failed request counts as a response without a
 * result.
 */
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
      ({ data }) => parseFaceCheckStatus(data),
      () => PollingAuthResult.unknown,
    );
}
