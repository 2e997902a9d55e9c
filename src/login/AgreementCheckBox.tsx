import { Colors } from '@pelloq/business/look';
import { Text } from '@pelloq/ui-kit/text';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { useNavigation } from '@react-navigation/native';
import { Image, StyleSheet, View } from 'react-native';
import { useConfig, useKelbrinConfig } from '../config';
import { Images } from '../images';

type AgreementCheckBoxProps = { checked: boolean; onChange: () => void };

export function AgreementCheckBox({ checked, onChange }: AgreementCheckBoxProps) {
  const { serviceUrl, privacyUrl } = useConfig().common;
  const { agreement } = useKelbrinConfig();
  const navigation = useNavigation();

  const openPage = (title: string, url = '') => navigation.navigate('WebViewScreen', { url, title });

  return (
    <View style={styles.row}>
      <Touchable role="checkbox" aria-label="我已阅读并同意" aria-checked={checked} hitSlop={14} onPress={onChange}>
        <Image source={checked ? Images.ic_checkbox_checked : Images.ic_checkbox_unchecked} style={styles.box} />
      </Touchable>
      <Text style={styles.text}>
        我已阅读并同意
        <Text role="link" onPress={() => openPage('服务协议', serviceUrl || agreement?.service)} style={styles.link}>
          《Vantrelo用户服务协议》
        </Text>
        、
        <Text role="link" onPress={() => openPage('隐私政策', privacyUrl || agreement?.privacy)} style={styles.link}>
          《隐私政策》
        </Text>
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  box: { width: 16, height: 16, marginTop: 2 },
  text: { flex: 1, marginLeft: 8, fontSize: 12, lineHeight: 20, color: Colors.PlaceholderTextColor },
  link: { color: Colors.PrimaryColor },
});
