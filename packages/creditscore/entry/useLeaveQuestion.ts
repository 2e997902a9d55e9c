import { addBackHandler } from '@pelloq/platform/system';
import { Dialog } from '@pelloq/ui-kit/dialog';
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

/** Gives the step back from a form. Once something has been entered, it asks first, and so does the phone's back key. */
export function useLeaveQuestion(isEdited: boolean) {
  const navigation = useNavigation();
  const isFocused = useIsFocused();

  function goBack() {
    if (!isEdited) return navigation.goBack();
    Dialog.show({
      title: '提示',
      message: '你正在编辑中,是否退出当前页面？',
      actions: [{ title: '取消' }, { title: '确定', onPress: () => navigation.goBack() }],
    });
  }

  const answerBackKey = useEffectEvent(() => {
    goBack();
    return true;
  });
  useEffect(() => {
    if (isFocused) return addBackHandler(() => answerBackKey());
  }, [isFocused]);

  // A swipe would leave without a question.
  useEffect(() => navigation.setOptions({ gestureEnabled: !isEdited }), [navigation, isEdited]);

  return goBack;
}
