import { useStableCallback } from '@pelloq/hooks';
import { Colors } from '@pelloq/look';
import { signedInUser } from '@pelloq/records/signed-in-user';
import { withSharedData } from '@pelloq/records/with-shared-data';
import { debounce } from '@pelloq/ui-kit/state';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { RootScreenProps } from '../../routes';
import { AccountField } from '../AccountField';
import { useHeaderConfirmButton } from '../useHeaderConfirmButton';
import { useModifyBaseInfo } from './useModifyBaseInfo';

type ProfileFieldRoute = 'ModifyAccontNickNameScreen' | 'ModifyAccontQQScreen' | 'ModifyAccontJobScreen';

/** Edits one profile field: the nickname, the QQ number or the job title, depending on the route. */
export const ProfileFieldScreen = withSharedData(signedInUser, ProfileField);

function ProfileField({ route }: RootScreenProps<ProfileFieldRoute>) {
  const { validInfo, onPressEdit, ...profile } = useModifyBaseInfo();

  const fields = {
    ModifyAccontNickNameScreen: {
      value: profile.nickname,
      change: profile.setNickname,
      sent: { nickName: profile.nickname },
      isValid: validInfo.isNicknameValid,
      placeholder: '请输入昵称',
      hint: '5-20个字符,由中英文、数字、特殊符号等组成',
      problem: undefined,
    },
    ModifyAccontQQScreen: {
      value: profile.qq,
      change: profile.setQq,
      sent: { qq: profile.qq },
      isValid: validInfo.isQQValid,
      placeholder: '请输入QQ',
      hint: '最长支持输入20个字符，由数字组成',
      problem: !validInfo.isQQValid && '输入格式错误',
    },
    ModifyAccontJobScreen: {
      value: profile.position,
      change: profile.setPosition,
      sent: { position: profile.position },
      isValid: validInfo.isPositionValid,
      placeholder: '请输入职位',
      hint: '20个字符，由中英文组成',
      problem: undefined,
    },
  };
  const { value, change, sent, isValid, placeholder, hint, problem } = fields[route.name];

  // Runs after a delay, and saves the input as it is then, not as it was when the user pressed the button.
  const save = useStableCallback(() => {
    setWaiting(false);
    return onPressEdit(sent, isValid);
  });
  const [saveDelayed] = useState(() => debounce(save, 1000));
  const [isWaiting, setWaiting] = useState(false);

  function confirm() {
    setWaiting(true);
    saveDelayed();
  }
  // Saves at once when the user leaves the screen during the delay, since they might sign out next.
  const leave = useStableCallback(() => {
    saveDelayed.cancel();
    if (isWaiting) save();
  });
  useEffect(() => leave, [leave]);

  // While a save is delayed, the button looks disabled but still takes presses, which restart the delay.
  useHeaderConfirmButton(confirm, isWaiting || profile.isSaving, profile.isSaving);

  return (
    <View style={styles.page}>
      <AccountField
        value={value}
        onChangeText={change}
        maxLength={20}
        placeholder={placeholder}
        hint={hint}
        problem={problem}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, paddingTop: 12, backgroundColor: Colors.PrimaryBgColor },
});
