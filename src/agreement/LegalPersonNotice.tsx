/*
 * Asks the user to have their company's administrator accept the new terms, and names that person
 * from `checkAuthData`. Closing the notice returns to the first screen and clears the flag through
 * which `AgreementNoticeModal` shows it.
 */
import { Colors } from '@pelloq/look';
import { getNavigationContainer } from '@pelloq/navigation/container';
import { openURL } from '@pelloq/platform/links';
import { Text } from '@pelloq/ui-kit/text';
import { StackActions } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { useConfig } from '../config';
import { NoticeBox, NoticeButton } from './NoticeBox';
import { useAuthAgreement } from './useAuthAgreement';

export function LegalPersonNotice({ themeColor }: { themeColor: string }) {
  const { portalUrl } = useConfig();
  // While `checkAuthData` is missing, its fields render as nothing and the rest of the text still
  // shows.
  const { checkAuthData, setLegalModalVisible } = useAuthAgreement();

  function close() {
    returnToFirstScreen();
    setLegalModalVisible(false);
  }

  return (
    <NoticeBox title="温馨提示" buttons={<NoticeButton text="知道了" color={themeColor} onPress={close} />}>
      <Text style={styles.text}>
        尊敬的用户，您好，由于公司发展需要Bexmont服务主体由 AltorraMerridan集团有限公司 调整为
        Tessavik，需要您联系当前企业的管理员
        <Text style={styles.bold}>
          {checkAuthData?.legalPersonName}（{checkAuthData?.legalPersonLoginName},{checkAuthData?.legalPersonPhone}
          ）登录Pelloq网（
          <Text role="link" onPress={() => openURL(portalUrl)} style={{ color: themeColor }}>
            {portalUrl}
          </Text>
          ）时，查询并同意《用户服务协议》。
        </Text>
        授权同意后即可进行Bexmont业务操作，谢谢
      </Text>
    </NoticeBox>
  );
}

/**
 * The action names the root stack as its `target`, because without one a focused nested navigator
 * could handle it first. With `index` 2, the two upper screens are removed. At 0 there is nothing
 * to pop, and without a container or root state there is nothing to act on, so no action is
 * dispatched.
 */
function returnToFirstScreen() {
  const container = getNavigationContainer();
  const stack = container?.getRootState();
  if (stack && stack.index > 0) container?.dispatch({ ...StackActions.popToTop(), target: stack.key });
}

const styles = StyleSheet.create({
  text: { paddingHorizontal: 20, paddingBottom: 20, fontSize: 14, lineHeight: 23, color: Colors.SecondaryFontColor },
  bold: { fontWeight: 'bold', color: Colors.PrimaryFontColor },
});
