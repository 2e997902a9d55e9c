import { messageOf, wasTold } from '@pelloq/http/core';
import { PrimaryLoading } from '@pelloq/look/loading';
import { watchScreen } from '@pelloq/navigation/container';
import { hideOverlay, showOverlay } from '@pelloq/ui-kit/overlay-host';
import { holdPresses, useHeldPresses } from '@pelloq/ui-kit/presses';
import { Toast } from '@pelloq/ui-kit/toast';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

/**
 * For what must be asked for before it can open, such as a file whose address is signed anew each time. One opens at a
 * time, with a waiting sign at once; nothing does once the user has gone on, and a failure says why. `find` gives what
 * `show` needs, or nothing when there is nothing to open. Works outside of screens too.
 */
export function useOpening<Args extends unknown[], Target>(
  find: (...args: Args) => Promise<Target | null | undefined>,
  show: (target: Target, ...args: Args) => unknown,
  missing = '文件地址错误',
) {
  const latest = useRef<Opening>(undefined);
  const [shown, setShown] = useState<Opening>();

  useEffect(() => {
    if (!shown) return;
    const sign = showOverlay(<WaitingSign />);
    return () => hideOverlay(sign);
  }, [shown]);

  return async (...args: Args) => {
    // Another screen may open something of its own: what was asked for before has been given up.
    if (latest.current?.isStillThere()) return;
    const opening = { isStillThere: watchScreen() };
    latest.current = opening;
    setShown(opening);
    const [target, failure] = await find(...args).then(
      found => [found, undefined] as const,
      (error: Error) => [undefined, error] as const,
    );
    if (latest.current !== opening) return;
    setShown(undefined);
    try {
      if (!opening.isStillThere()) return;
      if (target) {
        // Another app, such as the phone's own viewer, takes its time to come.
        holdPresses();
        await show(target, ...args);
      } else if (!wasTold(failure)) {
        Toast.fail(messageOf(failure ?? missing, missing));
      }
    } finally {
      if (latest.current === opening) latest.current = undefined;
    }
  };
}

/** Keeps presses from the open screen until something is there that belongs to it. The back key still leads away. */
export function holdScreen(until: Promise<unknown>) {
  const sign = showOverlay(<WaitingSign holds />);
  const hide = () => hideOverlay(sign);
  until.then(hide, hide);
}

/** Tells whether the user is on the screen that it was asked for on. */
type Opening = { isStillThere: () => boolean };

function WaitingSign({ holds = false }) {
  useHeldPresses(holds);
  return (
    <View collapsable={false} style={StyleSheet.absoluteFill} pointerEvents={holds ? 'auto' : 'none'}>
      <PrimaryLoading atOnce={!holds} />
    </View>
  );
}
