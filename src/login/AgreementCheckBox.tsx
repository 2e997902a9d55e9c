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
      <View style={styles.texts}>
        <Text style={styles.text}>我已阅读并同意</Text>
        <Link text="《Vantrelo用户服务协议》" onPress={() => openPage('服务协议', serviceUrl || agreement?.service)} />
        <Text style={[styles.text, styles.comma]}>、</Text>
        <Link text="《隐私政策》" onPress={() => openPage('隐私政策', privacyUrl || agreement?.privacy)} />
      </View>
    </View>
  );
}

const Link = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <Touchable role="link" hitSlop={{ top: 12, bottom: 12 }} onPress={onPress}>
    <Text style={[styles.text, styles.link]}>{text}</Text>
  </Touchable>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  box: { width: 16, height: 16, marginTop: 2 },
  texts: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', marginLeft: 8 },
  text: { fontSize: 12, lineHeight: 20, color: Colors.PlaceholderTextColor },
  // As close to its neighbours as within one text.
  comma: { marginHorizontal: -6 },
  link: { color: Colors.PrimaryColor },
});
