import { useStable } from '@pelloq/hooks';
import { HeaderBackButton } from '@pelloq/navigation';
import { addBackHandler } from '@pelloq/platform/system';
import { Dialog } from '@pelloq/ui-kit/dialog';
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useLayoutEffect, useRef } from 'react';

/** Once something has been entered in a form, every way back asks first. */
export function useLeaveQuestion(isEdited: boolean) {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const withdraw = useRef<() => void>(undefined);

  const askToLeave = useStable(() => {
    withdraw.current = Dialog.show({
      title: '提示',
      message: '你正在编辑中,是否退出当前页面？',
      actions: [{ title: '取消' }, { title: '确定', onPress: navigation.goBack }],
    });
  });
  // The form closes by itself when what was sent before has arrived.
  useEffect(() => () => withdraw.current?.(), []);

  useLayoutEffect(() => {
    navigation.setOptions({
      // A swipe would leave without a question.
      gestureEnabled: !isEdited,
      headerLeft: () => <HeaderBackButton onPress={isEdited ? askToLeave : undefined} />,
    });
  }, [navigation, isEdited, askToLeave]);

  useEffect(() => {
    if (!isFocused || !isEdited) return;
    return addBackHandler(() => {
      askToLeave();
      return true;
    });
  }, [isFocused, isEdited, askToLeave]);
}
