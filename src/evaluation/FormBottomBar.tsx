/*
 * Lays out its children in a row and keeps them clear of the system area at the bottom edge.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Colors, DivideBorderStyles } from '../look';

/** Holds the buttons of a form at the foot of the screen. */
export function FormBottomBar({ children }: { children: ReactNode }) {
  const { bottom } = useSafeAreaInsets();
  // The inset is added to both height and padding: with an inset of 34, the bar is 98 high and 64
  // remain for the buttons.
  return (
    <View style={[styles.bar, DivideBorderStyles.top, { height: bottom + 64, paddingBottom: bottom }]}>{children}</View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    backgroundColor: Colors.White,
  },
});
