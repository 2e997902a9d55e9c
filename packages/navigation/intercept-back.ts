import { CommonActions, type NavigationAction, useNavigation, usePreventRemove } from '@react-navigation/native';

/** Action of the back buttons in headers. The payload distinguishes it from `goBack` calls in code. */
export const userBackAction = { ...CommonActions.goBack(), payload: { isUsers: true } };

/**
 * Whether the user has triggered the action. The back gesture dispatches "POP", and the back key dispatches "GO_BACK"
 * without a source screen.
 */
const isUserAction = ({ type, source, payload }: NavigationAction) =>
  type === 'POP' || (type === 'GO_BACK' && (!source || payload !== undefined));

/**
 * Calls `onBack` instead of leaving the screen when the user goes back, for example to ask first. Only active while
 * `isEnabled`. Navigation by code, such as closing a form after it was submitted, isn't affected.
 */
export function useInterceptBack(isEnabled: boolean, onBack: () => void) {
  const navigation = useNavigation();
  usePreventRemove(isEnabled, ({ data: { action } }) =>
    isUserAction(action) ? onBack() : navigation.dispatch(action),
  );
}
