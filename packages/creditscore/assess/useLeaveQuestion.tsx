import { HeaderBackButton } from '@pelloq/navigation';
import { addBackHandler } from '@pelloq/platform/system';
import { Dialog } from '@pelloq/ui-kit/dialog';
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useLayoutEffect } from 'react';

/** Once something has been entered in a form, every way back asks first. */
export function useLeaveQuestion(isEdited: boolean) {
  const navigation = useNavigation();
  const isFocused = useIsFocused();

  useLayoutEffect(() => {
    navigation.setOptions({
      // A swipe would leave without a question.
      gestureEnabled: !isEdited,
      headerLeft: () => <HeaderBackButton onPress={isEdited ? () => askToLeave(navigation.goBack) : undefined} />,
    });
  }, [navigation, isEdited]);

  useEffect(() => {
    if (!isFocused || !isEdited) return;
    return addBackHandler(() => {
      askToLeave(navigation.goBack);
      return true;
    });
  }, [navigation, isFocused, isEdited]);
}

const askToLeave = (leave: () => void) =>
  Dialog.show({
    title: '提示',
    message: '你正在编辑中,是否退出当前页面？',
    actions: [{ title: '取消' }, { title: '确定', onPress: leave }],
  });
