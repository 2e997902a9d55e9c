import { type ReactNode, use } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { KeyboardSpacer } from '../overlay/KeyboardSpacer';

/** Centres a dialog in what the phone's edges and its keyboard leave of the window; one with less room shrinks. */
export function DialogPlace({ children }: { children: ReactNode }) {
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
