import { Colors } from '@pelloq/business/look';
import { useDialogModal } from '@pelloq/ui-kit/dialog';
import { Text } from '@pelloq/ui-kit/text';
import { phoneDesensitization } from '@pelloq/ui-kit/validation';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ThirdAppBindInfo } from '../../partner-apps';
import { useUserInfo } from '../../session';
import { AccountField } from '../AccountField';
import { useAccountCode } from '../useAccountCode';
import { useAccountUnbind } from './useAccountUnbind';

/** Asks for a code sent to the user's own phone before a partner's application is unbound. */
export function useUnbindModal({ onBindCallback }: { onBindCallback: (isUnbound: boolean) => void }) {
  const { mobile } = useUserInfo().user;
  const { unbindByAppId } = useAccountUnbind();
  const [app, setApp] = useState<ThirdAppBindInfo>();
  const { smsCode, captchaField, smsField, clear } = useAccountCode({
    purpose: 'oauthBind',
    phoneNumber: mobile,
    unread: '请先填写图形验证码',
    captchaPrefix: () => `${Date.now()}`,
  });

  async function unbind() {
    if (app && smsCode && (await unbindByAppId(app.innerAppKey, smsCode))) onBindCallback(true);
  }

  const { show, close, renderDialogModal } = useDialogModal({
    title: '解绑账号',
    message: (
      <View style={styles.content}>
        <Text style={styles.hint}>请输入 {phoneDesensitization(mobile)} 收到的短信验证码</Text>
        <View style={styles.fields}>
          <AccountField {...captchaField} />
          <AccountField {...smsField} maxLength={8} placeholder="请填写短信验证码" />
        </View>
      </View>
    ),
    actions: [{ children: '确定', onPress: unbind }],
  });

  return {
    show(next: ThirdAppBindInfo) {
      setApp(next);
      clear();
      show();
    },
    close,
    renderModal: renderDialogModal,
  };
}

const styles = StyleSheet.create({
  content: { paddingTop: 12 },
  fields: { gap: 1, backgroundColor: Colors.PrimaryBgColor },
  hint: { paddingHorizontal: 16, paddingBottom: 8, fontSize: 13, lineHeight: 20, color: Colors.PlaceholderTextColor },
});
