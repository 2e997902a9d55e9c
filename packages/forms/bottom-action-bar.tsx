import { PressBlocker } from '@pelloq/ui-kit/presses';
import { Palette } from '@pelloq/ui-kit/theme';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** Bar with a page's action buttons at the bottom of the screen, above the phone's navigation bar. */
export function BottomActionBar({ children }: { children: ReactNode }) {
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.bar, { minHeight: 64 + bottom, paddingBottom: 10 + bottom }]}>
      {children}
      {/* Users may be tapping impatiently when the page has loaded and its buttons appear. */}
      <PressBlocker duration={500} />
    </View>
  );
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
