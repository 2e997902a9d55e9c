import { HeaderConfirmButton } from '@pelloq/forms/header-confirm-button';
import { useStableCallback } from '@pelloq/hooks';
import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';

/**
 * Adds a "确定" (confirm) button to the screen's header. It looks disabled while `isBusy` and ignores presses while
 * `isLocked`.
 */
export function useHeaderConfirmButton(onConfirm: () => void, isBusy = false, isLocked = isBusy) {
  const navigation = useNavigation();
  const confirm = useStableCallback(onConfirm);

  useLayoutEffect(() => {
    navigation.setOptions({
      headerRight: () => <HeaderConfirmButton isBusy={isBusy} isLocked={isLocked} onPress={confirm} />,
    });
  }, [navigation, confirm, isBusy, isLocked]);
}
