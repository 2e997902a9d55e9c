import { CommonActions, type NavigationAction, useNavigation, usePreventRemove } from '@react-navigation/native';

/** For a back button in a header. */
export const stepOfUser = { ...CommonActions.goBack(), payload: { isUsers: true } };

/** A swipe comes as "POP", and the back key names no screen. */
const isOfUser = ({ type, source, payload }: NavigationAction) =>
  type === 'POP' || (type === 'GO_BACK' && (!source || payload !== undefined));

/**
 * While `isHeld`, does `instead` when the user wants to go back. Whatever else takes the screen away, such as its form once
 * that has been sent, is never held up.
 */
export function useStepBack(isHeld: boolean, instead: () => void) {
  const navigation = useNavigation();
  usePreventRemove(isHeld, ({ data: { action } }) => (isOfUser(action) ? instead() : navigation.dispatch(action)));
}
