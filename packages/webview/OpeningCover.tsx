import { useInSight } from '@pelloq/hooks';
import { HeldCover, UNTIL_READ, useHeldPlace } from '@pelloq/ui-kit/presses';
import { useLayoutEffect } from 'react';

/**
 * Blocks touches on native content, such as a web page, for a moment after it has become visible. The user can't have
 * read it by then, so an earlier touch was meant for something else.
 */
export function OpeningCover() {
  const { isHeld, hold } = useHeldPlace(UNTIL_READ);
  const isInSight = useInSight();
  // biome-ignore lint/correctness/useExhaustiveDependencies: has to run whenever the visibility changes
  useLayoutEffect(hold, [isInSight]);
  return isHeld && <HeldCover />;
}
