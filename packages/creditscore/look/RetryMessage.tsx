/*
 * Shows a failed section as one pressable line. The component adds the request to press for a
 * retry itself, so `text` should name only what failed and have no closing punctuation.
 */
import { LightBackgroundColors } from '@pelloq/look';
import { Text } from '@pelloq/ui-kit/text';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { StyleSheet } from 'react-native';
import { Colors } from '.';

/** Message that part of a page failed to load. Pressing it retries. */
export const RetryMessage = ({ text, onRetry }: { text: string; onRetry: () => void }) => (
  <Touchable onPress={onRetry} style={styles.line}>
    <Text style={styles.text}>{text}，点击重试</Text>
  </Touchable>
);

const styles = StyleSheet.create({
  line: { margin: 15, marginBottom: 4, padding: 10, borderRadius: 4, backgroundColor: LightBackgroundColors.orange },
  text: { fontSize: 13, textAlign: 'center', color: Colors.AccentColor },
});
