import { Text } from '@pelloq/ui-kit/text';
import { StyleSheet } from 'react-native';
import { Colors } from '../colors';

/** Highlighted hint for the supplier. Renders nothing without a text. */
export const WarmTip = ({ children }: { children?: string }) =>
  children ? <Text style={styles.tip}>{children}</Text> : null;

const styles = StyleSheet.create({
  tip: {
    padding: 12,
    borderRadius: 8,
    fontSize: 13,
    lineHeight: 20,
    color: Colors.AccentColor,
    backgroundColor: 'rgba(255, 149, 0, 0.08)',
  },
});
