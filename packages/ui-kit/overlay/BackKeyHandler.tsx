import { useIsVisible } from '@pelloq/hooks';
import { addBackHandler } from '@pelloq/platform/system';
import { useEffect, useEffectEvent } from 'react';

/**
 * Handles the back key while the caller's screen is visible. `onPress` returns whether it has handled the key. If not,
 * the previously added handler is called.
 */
export function useBackKeyHandler(onPress: () => boolean, isEnabled = true) {
  const press = useEffectEvent(onPress);
  const isAsked = useIsVisible() && isEnabled;
  useEffect(() => (isAsked ? addBackHandler(() => press()) : undefined), [isAsked]);
}

export type BackKeyHandlerProps = {
  onPress?: () => void;
};

/**
 * Handles the back key while mounted. As the first child of a modal it is called after all other handlers inside,
 * because effects run in tree order and the last added handler is called first.
 */
export function BackKeyHandler({ onPress }: BackKeyHandlerProps) {
  useBackKeyHandler(() => {
    onPress?.();
    return true;
  });

  return null;
}
