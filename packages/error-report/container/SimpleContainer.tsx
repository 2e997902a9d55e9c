/*
 * Fills its parent by default; the caller's `style` comes last, so it can override that.
 */
import { StyleSheet, View, type ViewProps } from 'react-native';

export function SimpleContainer({ style, ...props }: ViewProps) {
  return <View {...props} style={[styles.fill, style]} />;
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
});
