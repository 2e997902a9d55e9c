import { Text } from '@pelloq/ui-kit/text';
import { Palette } from '@pelloq/ui-kit/theme';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { StyleSheet } from 'react-native';

/** Stands in the place of an element that failed, and leaves the rest of the page usable. */
export function ElementError({ onRetry }: { onRetry: () => void }) {
  return (
    <Touchable onPress={onRetry} style={styles.notice}>
      <Text style={styles.text}>此处内容显示失败，点击重试</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  notice: { alignItems: 'center', paddingVertical: 12 },
  text: { fontSize: 13, color: Palette.Text.Subordinate },
});
