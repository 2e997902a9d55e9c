import { addBackHandler } from '@pelloq/platform/system';
import { useEffect, useEffectEvent } from 'react';
import { useIsInFront } from './screens';

export type BackKeyProps = {
  onPress?: () => void;
};

/**
 * Takes the back key for as long as it is mounted and its screen in front. As the first child of a window it is asked after everything inside
 * that takes the key too: effects run in the order of the tree, and the listener added last is asked first.
 */
export function BackKey({ onPress }: BackKeyProps) {
  const press = useEffectEvent(() => {
    onPress?.();
    return true;
  });
  const isInFront = useIsInFront();
  useEffect(() => (isInFront ? addBackHandler(() => press()) : undefined), [isInFront]);

  return null;
}
