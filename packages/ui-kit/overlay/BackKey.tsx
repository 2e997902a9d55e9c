import { useInSight } from '@pelloq/hooks';
import { addBackHandler } from '@pelloq/platform/system';
import { useEffect, useEffectEvent } from 'react';

/**
 * Takes the back key while the user can see the caller's screen. `onPress` gives whether it has used it; else the
 * one added before is asked.
 */
export function useBackKey(onPress: () => boolean, isEnabled = true) {
  const press = useEffectEvent(onPress);
  const isAsked = useInSight() && isEnabled;
  useEffect(() => (isAsked ? addBackHandler(() => press()) : undefined), [isAsked]);
}

export type BackKeyProps = {
  onPress?: () => void;
};

/**
 * Takes the back key for as long as it is mounted. As the first child of a window it is asked after everything inside
 * that takes the key too: effects run in the order of the tree, and the listener added last is asked first.
 */
export function BackKey({ onPress }: BackKeyProps) {
  useBackKey(() => {
    onPress?.();
    return true;
  });

  return null;
}
