import { Colors } from '@pelloq/look';
import { Text } from '@pelloq/ui-kit/text';
import { StyleSheet, View } from 'react-native';

/**
 * Placeholder that can only be opened by a navigation command. The actual ID card verification starts from the name row
 * of the profile screen.
 */
export const ModifyAccontIDcardScreen = () => (
  <View style={styles.page}>
    <Text style={styles.text}>身份证实名</Text>
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, padding: 16, backgroundColor: Colors.PrimaryBgColor },
  text: { fontSize: 15, lineHeight: 22, color: Colors.PrimaryFontColor },
});
