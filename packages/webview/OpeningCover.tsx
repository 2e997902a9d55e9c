import { useInSight } from '@pelloq/hooks';
import { HeldCover, UNTIL_READ, useHeldPlace } from '@pelloq/ui-kit/presses';
import { useLayoutEffect } from 'react';

/**
 * Covers native content, such as a web page, for a moment after it has become visible. The user can't have read the new
 * content by then, so a touch was meant for the previous content.
 */
export function OpeningCover() {
  const { isHeld, hold } = useHeldPlace(UNTIL_READ);
  const isInSight = useInSight();
  // biome-ignore lint/correctness/useExhaustiveDependencies: has to run whenever the visibility changes
  useLayoutEffect(hold, [isInSight]);
  return isHeld && <HeldCover />;
}
