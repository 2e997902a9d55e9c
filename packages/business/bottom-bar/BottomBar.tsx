import { useApplicationContext } from '@pelloq/ui-kit/application';
import { BaseButton, type BaseButtonProps } from '@pelloq/ui-kit/button';
import { Palette } from '@pelloq/ui-kit/theme';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** Holds what one can do with a page at its foot, clear of the phone's own bar. */
export function BottomBar({ children }: { children: ReactNode }) {
  const { bottom } = useSafeAreaInsets();
  return <View style={[styles.bar, { minHeight: 64 + bottom, paddingBottom: 10 + bottom }]}>{children}</View>;
}

/** A button of the bar, as wide as its neighbours: filled with the app's colour, or outlined in it when `plain`. */
export function BarButton({ style, textStyle, ...props }: BaseButtonProps) {
  const { primaryColor } = useApplicationContext();
  return (
    <BaseButton
      type="primary"
      themeColor={primaryColor}
      disableBgColor={`${primaryColor}50`}
      {...props}
      style={[styles.button, style]}
      textStyle={[styles.text, textStyle]}
    />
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
  button: { flex: 1, width: 'auto', height: 40, margin: 0 },
  text: { fontSize: 15 },
});
