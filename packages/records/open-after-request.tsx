import { getUserFacingErrorMessage, wasErrorShown } from '@pelloq/http/core';
import { PrimaryLoading } from '@pelloq/look/loading';
import { createSameScreenCheck } from '@pelloq/navigation/container';
import { hideOverlay, showOverlay } from '@pelloq/ui-kit/overlay-host';
import { Toast } from '@pelloq/ui-kit/toast';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

/**
 * Returns a function that requests something and then opens it, such as a file whose URL isn't known yet. `request`
 * resolves to what `show` opens. If it resolves to nothing, an error with `missingMessage` is shown.
 *
 * During the request, a spinner is displayed and further calls are ignored. If the user has left the screen meanwhile,
 * nothing opens.
 */
export function useOpenAfterRequest<Args extends unknown[], Target>(
  request: (...args: Args) => Promise<Target | null | undefined>,
  show: (target: Target, ...args: Args) => unknown,
  missingMessage = '文件地址错误',
) {
  const latest = useRef<Opening>(undefined);
  const lastCall = useRef<{ args?: Args; time: number }>({ time: 0 });
  const [loading, setLoading] = useState<Opening>();

  useEffect(() => {
    if (!loading) return;
    const spinner = showOverlay(<Spinner />);
    return () => hideOverlay(spinner);
  }, [loading]);

  return async (...args: Args) => {
    // Ignores the call while another request is pending, unless the user has left the screen where that request was
    // started.
    if (latest.current?.isSameScreen()) return;
    // Ignores the second tap of a double tap, which would open the file twice: another app, such as the phone's file
    // viewer, takes a moment to cover the button.
    const { args: lastArgs, time } = lastCall.current;
    if (Date.now() - time < 500 && args.every((arg, index) => arg === lastArgs?.[index])) return;
    lastCall.current = { args, time: Date.now() };
    const opening = { isSameScreen: createSameScreenCheck() };
    latest.current = opening;
    setLoading(opening);
    const [target, failure] = await request(...args).then(
      found => [found, undefined] as const,
      (error: Error) => [undefined, error] as const,
    );
    if (latest.current !== opening) return;
    setLoading(undefined);
    try {
      if (!opening.isSameScreen()) return;
      if (target) {
        await show(target, ...args);
      } else if (!wasErrorShown(failure)) {
        Toast.fail(getUserFacingErrorMessage(failure ?? missingMessage, missingMessage));
      }
    } finally {
      if (latest.current === opening) latest.current = undefined;
    }
  };
}

/** Blocks the current screen and shows a spinner until the promise settles. The back key still works. */
export function blockScreenUntil(promise: Promise<unknown>) {
  const spinner = showOverlay(<Spinner isBlocking />);
  const hide = () => hideOverlay(spinner);
  promise.then(hide, hide);
}

/** `isSameScreen` checks whether the user is still on the screen where the request was made. */
type Opening = { isSameScreen: () => boolean };

function Spinner({ isBlocking = false }) {
  return (
    <View collapsable={false} style={StyleSheet.absoluteFill} pointerEvents={isBlocking ? 'auto' : 'none'}>
      <PrimaryLoading atOnce={!isBlocking} />
    </View>
  );
}
