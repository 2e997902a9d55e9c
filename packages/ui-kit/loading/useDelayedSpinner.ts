import { useIsVisible } from '@pelloq/hooks';
import { useEffect, useState } from 'react';

/** Milliseconds before a spinner appears. */
const DELAY = 200;

let visibleSpinners = 0;

/**
 * Returns whether to show a spinner. Spinners appear after a short delay, because a short flash would make a fast
 * screen look slow. If another spinner is already visible, there is no delay. Always false on a hidden screen.
 */
export function useDelayedSpinner(isLoading = true) {
  const isWaiting = useIsVisible() && isLoading;
  const [isLong, setLong] = useState(isWaiting && visibleSpinners > 0);
  const isShown = isWaiting && isLong;

  useEffect(() => {
    if (!isWaiting) return;
    const timer = setTimeout(() => setLong(true), DELAY);
    return () => {
      clearTimeout(timer);
      setLong(false);
    };
  }, [isWaiting]);

  useEffect(() => {
    if (!isShown) return;
    visibleSpinners += 1;
    return () => {
      visibleSpinners -= 1;
    };
  }, [isShown]);

  return isShown;
}
