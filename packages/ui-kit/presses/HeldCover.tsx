import { useSkipFirst, useStable } from '@pelloq/hooks';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { coverProps } from './guard';
import { MOMENT } from './hold';

/**
 * For what moves under the finger while all around it stays, such as the rows of a list. After `hold` it takes no press for
 * a moment: while `isHeld`, a `HeldCover` is to lie over it.
 */
export function useHeldPlace(time = MOMENT) {
  const [isHeld, setHeld] = useState(false);
  const release = useRef<ReturnType<typeof setTimeout>>(undefined);
  const hold = useStable(() => {
    clearTimeout(release.current);
    setHeld(true);
    release.current = setTimeout(setHeld, time, false);
  });
  return { isHeld, hold };
}

export const HeldCover = () => <View {...coverProps} style={StyleSheet.absoluteFill} />;

/** Within a row of tabs that scrolls the chosen one into sight, which brings others under the finger. */
export function TabsCover({ chosen }: { chosen: unknown }) {
  const { isHeld, hold } = useHeldPlace();
  useSkipFirst(hold, [chosen]);
  return isHeld && <HeldCover />;
}
