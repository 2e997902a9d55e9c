/*
 * Provides the unbind dialog as functions to open, close and render it. `show` stores the app, the
 * user fills in the captcha and the SMS code, and confirming sends both the app's key and the
 * code. The hook draws nothing by itself: its caller must place the result of `renderModal` in its
 * own output.
 */
import { Colors } from '@pelloq/look';
import { DialogModal } from '@pelloq/ui-kit/dialog';
import { Text } from '@pelloq/ui-kit/text';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ThirdAppBindInfo } from '../../partner-apps';
import { useUserInfo } from '../../session';
import { AccountField } from '../AccountField';
import { getSmsCodeNotice, useAccountSmsCode } from '../useAccountSmsCode';
import { useAccountUnbind } from './useAccountUnbind';

/** Dialog that unbinds a partner app after the user has entered a code sent to their phone. */
export function useUnbindModal({ onBindCallback }: { onBindCallback: (isUnbound: boolean) => void }) {
  const { mobile } = useUserInfo().user;
  const { unbindByAppId, isUnbinding } = useAccountUnbind();
  // Doubles as the visibility flag: the dialog is open exactly while an app is set.
  const [app, setApp] = useState<ThirdAppBindInfo>();
  const { smsCode, captchaField, smsField, clear } = useAccountSmsCode({
    purpose: 'oauthBind',
    phoneNumber: mobile,
    missingCaptchaText: '请先填写图形验证码',
    // Being a function, it takes the time in milliseconds when it is called, not when the hook
    // renders.
    captchaPrefix: () => `${Date.now()}`,
  });
  const close = () => setApp(undefined);

  async function unbind() {
    // No request goes out unless both an app and a code are present; confirming then just closes
    // the dialog.
    if (!app || !smsCode) return close();
    // `app` is the value from the render in which the button was pressed, so it still names the
    // right app if the state changes during the wait.
    const isUnbound = await unbindByAppId(app.innerAppKey, smsCode);
    // Closes the dialog, unless it has been opened for another app in the meantime.
    setApp(shown => (shown === app ? undefined : shown));
    // After a failed unbinding the caller is not notified, so it does not reload its list.
    if (isUnbound) onBindCallback(true);
  }

  return {
    // Clears the inputs on each opening, so that a code entered for one app is not carried over to
    // the next.
    show(next: ThirdAppBindInfo) {
      setApp(next);
      clear();
    },
    close,
    renderModal: () => (
      <DialogModal
        visible={app !== undefined}
        onRequestClose={close}
        title="解绑账号"
        message={
          <View style={styles.content}>
            <Text style={styles.hint}>{getSmsCodeNotice(mobile)}</Text>
            <View style={styles.fields}>
              <AccountField {...captchaField} />
              <AccountField {...smsField} maxLength={8} placeholder="请填写短信验证码" />
            </View>
          </View>
        }
        actions={[{ children: '确定', loading: isUnbinding, loadingColor: Colors.PrimaryColor, onPress: unbind }]}
      />
    ),
  };
}

const styles = StyleSheet.create({
  content: { paddingTop: 12 },
  fields: { gap: 1, backgroundColor: Colors.PrimaryBgColor },
  hint: { paddingHorizontal: 16, paddingBottom: 8, fontSize: 13, lineHeight: 20, color: Colors.PlaceholderTextColor },
});
