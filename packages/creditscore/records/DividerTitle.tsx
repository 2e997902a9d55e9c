/*
 * Draws a title in the middle of a row, with a dot and a short line on either side. The parts are
 * laid out symmetrically around the title, so both sides need the same elements in reverse order.
 */
import { Text } from '@pelloq/ui-kit/text';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../look';

/** Centred heading between two lines, which separates two groups of sections. */
export const DividerTitle = ({ title }: { title: string }) => (
  <View style={styles.row}>
    <View style={styles.line} />
    <View style={styles.dot} />
    <Text role="heading" style={styles.title}>
      {title}
    </Text>
    <View style={styles.dot} />
    <View style={styles.line} />
  </View>
);

/**
 * A radius of 1 turns the 2 by 2 dots into circles.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', height: 32, marginBottom: 10 },
  line: { width: 44, height: StyleSheet.hairlineWidth, backgroundColor: Colors.DivideBorderColor },
  dot: { width: 2, height: 2, borderRadius: 1, backgroundColor: Colors.DivideBorderColor },
  title: { marginHorizontal: 10, fontSize: 16, color: Colors.SecondaryFontColor },
});
