import { useHeldPage } from '@pelloq/ui-kit/presses';
import { Palette } from '@pelloq/ui-kit/theme';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** Bar with a page's action buttons at the bottom of the screen, above the phone's navigation bar. */
export function BottomBar({ children }: { children: ReactNode }) {
  // Blocks presses for a moment when the bar appears. Users may still be tapping impatiently after a page has loaded
  // slowly, and could hit a button unintentionally.
  useHeldPage();
  const { bottom } = useSafeAreaInsets();
  return <View style={[styles.bar, { minHeight: 64 + bottom, paddingBottom: 10 + bottom }]}>{children}</View>;
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingTop: 10,
    paddingHorizontal: 16,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: Palette.Ribs.Divider,
    backgroundColor: Palette.Theme.White,
  },
});
