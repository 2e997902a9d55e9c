import { useNavigation, usePreventRemove } from '@react-navigation/native';
import { useRef } from 'react';

/**
 * Calls `onBack` instead of leaving the screen when the user goes back. If `onBack` doesn't close the screen, a second
 * press of the back button does, so that the user isn't stuck. Other navigation isn't affected.
 */
export function useBackInterception(onBack: () => void) {
  const navigation = useNavigation();
  const hasIntercepted = useRef(false);

  usePreventRemove(true, ({ data: { action } }) => {
    const isIntercepted = action.type === 'POP' || (action.type === 'GO_BACK' && !hasIntercepted.current);
    if (!isIntercepted) return navigation.dispatch(action);
    hasIntercepted.current = true;
    onBack();
  });
}
