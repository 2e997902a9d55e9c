import { useStable } from '@pelloq/hooks';
import { useLayoutEffect, useRef } from 'react';
import { useNamedClient } from './clientContext';
import { checkPath } from './path';
import { type Exchange, type HttpCallOptions, type HttpClientRequest, send } from './request';

/** What stands between a call and the network. `screen` is aborted when the calling component goes away. */
export type Through<Body> = (
  send: () => Promise<Exchange<Body>>,
  options: HttpCallOptions,
  screen: AbortSignal,
) => Promise<Exchange<Body>>;

/** The call under all request functions. */
export function useExchange<Body>(request: HttpClientRequest, through?: Through<Body>) {
  checkPath(request.url);
  const clientOf = useNamedClient(request.name);
  const screenSignal = useScreenSignal();

  return useStable((options: HttpCallOptions = {}) => {
    const screen = screenSignal();
    const { allowCancel = true } = { ...request.option, ...options };
    const sendOnce = () => send<Body>(clientOf(), request, options, allowCancel ? screen : undefined);
    const call = through ? through(sendOnce, options, screen) : sendOnce();
    return allowCancel ? whileShown(call, screen) : call;
  });
}

function useScreenSignal() {
  const life = useRef(new AbortController());
  // A layout effect, so that a life has begun before any effect sends, also when React mounts a component twice.
  useLayoutEffect(() => {
    const own = new AbortController();
    life.current = own;
    return () => own.abort();
  }, []);
  return () => life.current.signal;
}

/**
 * Settles like the call, but never once the screen is gone: none of its handlers runs any more, so nothing is shown
 * and nobody goes back from a screen that isn't there. What waits for it is freed from memory with the call.
 */
function whileShown<Value>(call: Promise<Value>, screen: AbortSignal) {
  return new Promise<Value>((resolve, reject) => {
    call.then(
      value => screen.aborted || resolve(value),
      failure => screen.aborted || reject(failure),
    );
  });
}
