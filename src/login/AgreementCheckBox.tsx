/*
 * Renders the consent row of the login: a checkbox, then a sentence with links to the service
 * agreement and the privacy policy. The row keeps no state; the caller passes checked and changes
 * it in onChange. Only the box calls onChange, so opening a document leaves the consent as it was.
 */
import { Colors } from '@pelloq/look/colors';
import { Text } from '@pelloq/ui-kit/text';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { Image, StyleSheet, View } from 'react-native';
import { useOpenTermsAndPrivacy } from '../agreement/useOpenTermsAndPrivacy';
import { Images } from '../images';

type AgreementCheckBoxProps = { checked: boolean; onChange: () => void };

/**
 * The box contains just an image, so the aria-label gives it a name for screen readers. Its
 * hitSlop widens the touch area from 16 to 16 + 14 + 14 = 44 points.
 */
export function AgreementCheckBox({ checked, onChange }: AgreementCheckBoxProps) {
  const { openService, openPrivacy } = useOpenTermsAndPrivacy();

  return (
    <View style={styles.row}>
      <Touchable role="checkbox" aria-label="我已阅读并同意" aria-checked={checked} hitSlop={14} onPress={onChange}>
        <Image source={checked ? Images.ic_checkbox_checked : Images.ic_checkbox_unchecked} style={styles.box} />
      </Touchable>
      <View style={styles.texts}>
        <Text style={styles.text}>我已阅读并同意</Text>
        <Link text="《Vantrelo用户服务协议》" onPress={openService} />
        <Text style={[styles.text, styles.comma]}>、</Text>
        <Link text="《隐私政策》" onPress={openPrivacy} />
      </View>
    </View>
  );
}

/**
 * Extends the touch area only upwards and downwards, from the 20-point line to 20 + 12 + 12 = 44
 * points. Extending it sideways would make neighbouring links overlap.
 */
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
  // Compensates for the width of the Chinese comma, which would look like a gap between the links.
  comma: { marginHorizontal: -6 },
  link: { color: Colors.PrimaryColor },
});
