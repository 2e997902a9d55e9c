import { useNavigation, usePreventRemove } from '@react-navigation/native';
import { useRef } from 'react';

/**
 * Calls `onBack` instead of leaving the screen when the user goes back. A second press of the back button does leave,
 * so that the user isn't stuck if the caller doesn't react. Other navigation isn't affected.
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
