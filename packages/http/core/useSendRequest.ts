import { useStableCallback } from '@pelloq/hooks';
import { useLayoutEffect, useRef } from 'react';
import { useHttpClientGetter } from './clientContext';
import { assertPathWithoutHost } from './path';
import { type Exchange, type HttpCallOptions, type HttpClientRequest, send } from './request';

/**
 * Wraps the sending of a request, for example with a cache. `screen` is aborted when the calling component unmounts.
 */
export type SendMiddleware<Body> = (
  send: () => Promise<Exchange<Body>>,
  options: HttpCallOptions,
  screen: AbortSignal,
) => Promise<Exchange<Body>>;

/** Returns the function that sends a request. All other request hooks are built on it. */
export function useSendRequest<Body>(request: HttpClientRequest, middleware?: SendMiddleware<Body>) {
  assertPathWithoutHost(request.url);
  const getClient = useHttpClientGetter(request.name);
  const getScreenSignal = useScreenSignal();

  return useStableCallback((options: HttpCallOptions = {}) => {
    const screen = getScreenSignal();
    const { allowCancel = true } = { ...request.option, ...options };
    const sendOnce = () => send<Body>(getClient(), request, options, allowCancel ? screen : undefined);
    const call = middleware ? middleware(sendOnce, options, screen) : sendOnce();
    return allowCancel ? settleWhileMounted(call, screen) : call;
  });
}

function useScreenSignal() {
  const controller = useRef(new AbortController());
  // Effects that send requests need the new signal, also when strict mode mounts the component again. A layout effect
  // runs before them.
  useLayoutEffect(() => {
    const next = new AbortController();
    controller.current = next;
    return () => next.abort();
  }, []);
  return () => controller.current.signal;
}

/**
 * Returns a promise that settles like the call, but never after the screen has closed. So no handler shows a message or
 * navigates back for a screen that no longer exists.
 */
function settleWhileMounted<Value>(call: Promise<Value>, screen: AbortSignal) {
  return new Promise<Value>((resolve, reject) => {
    call.then(
      value => screen.aborted || resolve(value),
      error => screen.aborted || reject(error),
    );
  });
}
