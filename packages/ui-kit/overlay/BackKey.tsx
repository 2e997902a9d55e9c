import { addBackHandler } from '@pelloq/platform/system';
import { useEffect, useEffectEvent } from 'react';

export type BackKeyProps = {
  onPress?: () => void;
};

/**
 * Takes the back key for as long as it is mounted. As the first child of a window it is asked after everything inside
 * that takes the key too: effects run in the order of the tree, and the listener added last is asked first.
 */
export function BackKey({ onPress }: BackKeyProps) {
  const press = useEffectEvent(() => {
    onPress?.();
    return true;
  });
  useEffect(() => addBackHandler(() => press()), []);

  return null;
}
