import { messageOf, wasTold } from '@pelloq/http/core';
import { watchScreen } from '@pelloq/navigation/container';
import { Overlay, OverlayView } from '@pelloq/ui-kit/overlay';
import { Toast } from '@pelloq/ui-kit/toast';
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { PrimaryLoading } from './loading';

/**
 * For what must be asked for before it can open, such as a file whose address is signed anew each time. One opens at a
 * time, with a waiting sign at once; nothing does once the user has gone on, and a failure says why. `find` gives what
 * `show` needs, or nothing when there is nothing to open.
 */
export function useOpening<Args extends unknown[], Target>(
  find: (...args: Args) => Promise<Target | null | undefined>,
  show: (target: Target, ...args: Args) => void,
  missing = '文件地址错误',
) {
  const isOpening = useRef(false);
  const [waits, setWaits] = useState(false);
  const isFocused = useIsFocused();

  useEffect(() => {
    if (!waits || !isFocused) return;
    const sign = Overlay.show(
      <OverlayView overlayOpacity={0} overlayPointerEvents="none" closeOnHardwareBackPress={false}>
        <PrimaryLoading atOnce />
      </OverlayView>,
    );
    return () => Overlay.hide(sign);
  }, [waits, isFocused]);

  return async (...args: Args) => {
    if (isOpening.current) return;
    const isStillThere = watchScreen();
    isOpening.current = true;
    setWaits(true);
    const [target, failure] = await find(...args).then(
      found => [found, undefined] as const,
      (error: Error) => [undefined, error] as const,
    );
    isOpening.current = false;
    setWaits(false);
    if (!isStillThere()) return;
    if (target) show(target, ...args);
    else if (!wasTold(failure)) Toast.warning(messageOf(failure ?? missing, missing));
  };
}
