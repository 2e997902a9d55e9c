import { useState } from 'react';

/** As long as most overlays take to come into place. */
const COMING = 300;

/**
 * For a press beside an overlay, which closes it: what comes while the overlay is still on its way was meant for the
 * screen behind, such as the second tap on the button that opened it.
 */
export function useStandingPress(onPress?: () => void) {
  const [openedAt] = useState(Date.now);
  return onPress && (() => Date.now() - openedAt >= COMING && onPress());
}
