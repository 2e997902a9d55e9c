import { useInSight } from '@pelloq/hooks';
import { HeldCover, UNTIL_READ, useHeldPlace } from '@pelloq/ui-kit/presses';
import { useLayoutEffect } from 'react';

/** Over what takes touches by itself, as a web page does: whenever it has come in sight, none until it can be read. */
export function OpeningCover() {
  const { isHeld, hold } = useHeldPlace(UNTIL_READ);
  const isInSight = useInSight();
  // biome-ignore lint/correctness/useExhaustiveDependencies: names what lies under the finger
  useLayoutEffect(hold, [isInSight]);
  return isHeld && <HeldCover />;
}
