import { useNavigation, usePreventRemove } from '@react-navigation/native';
import { useRef } from 'react';

/**
 * Runs `onBack` in place of the user's steps back. A second press of a back button does leave, so that nobody is held
 * on a screen whose owner doesn't react. Other ways off the screen stay open.
 */
export function useBackInterception(onBack: () => void) {
  const navigation = useNavigation();
  const hasIntercepted = useRef(false);

  usePreventRemove(true, ({ data: { action } }) => {
    const isHeld = action.type === 'POP' || (action.type === 'GO_BACK' && !hasIntercepted.current);
    if (!isHeld) return navigation.dispatch(action);
    hasIntercepted.current = true;
    onBack();
  });
}
