import { HeaderConfirmButton } from '@pelloq/forms/header-confirm-button';
import { useStable } from '@pelloq/hooks';
import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';

/** Puts a "确定" into the header of the calling screen; it is pale while what it began is under way. */
export function useConfirmButton(onConfirm: () => void, isBusy = false, isLocked = isBusy) {
  const navigation = useNavigation();
  const confirm = useStable(onConfirm);

  useLayoutEffect(() => {
    navigation.setOptions({
      headerRight: () => <HeaderConfirmButton isBusy={isBusy} isLocked={isLocked} onPress={confirm} />,
    });
  }, [navigation, confirm, isBusy, isLocked]);
}
