import { type ReactNode, use } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { KeyboardSpacer } from '../overlay/KeyboardSpacer';

/** Centers a dialog in the area between the safe-area insets and the keyboard. A dialog that is too tall shrinks. */
export function CenteredDialogLayout({ children }: { children: ReactNode }) {
  const insets = use(SafeAreaInsetsContext);
  return (
    <View pointerEvents="box-none" style={[styles.fill, { paddingTop: insets?.top, paddingBottom: insets?.bottom }]}>
      <View pointerEvents="box-none" style={[styles.fill, styles.centre]}>
        {children}
      </View>
      <KeyboardSpacer />
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  centre: { justifyContent: 'center', paddingVertical: 12 },
});
