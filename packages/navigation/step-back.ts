import { CommonActions, type NavigationAction, useNavigation, usePreventRemove } from '@react-navigation/native';

/** Dispatched by header back buttons. The payload marks it as the user's own action. */
export const stepOfUser = { ...CommonActions.goBack(), payload: { isUsers: true } };

/** A swipe dispatches "POP", and the back key a "GO_BACK" without a source screen. */
const isUserAction = ({ type, source, payload }: NavigationAction) =>
  type === 'POP' || (type === 'GO_BACK' && (!source || payload !== undefined));

/**
 * Calls `onBack` instead of leaving the screen when the user goes back, for example to ask first. Only active while
 * `isEnabled`. Navigation by code, such as closing a form after it was submitted, isn't affected.
 */
export function useStepBack(isEnabled: boolean, onBack: () => void) {
  const navigation = useNavigation();
  usePreventRemove(isEnabled, ({ data: { action } }) =>
    isUserAction(action) ? onBack() : navigation.dispatch(action),
  );
}
