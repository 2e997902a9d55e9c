import { useApplicationContext } from '@pelloq/application';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { RuntimeEnvironment } from './RuntimeEnvironment';

/** Buttons at the top of the login screen that switch the server environment. Hidden in production builds. */
export function EnvSwitchOverlay() {
  const { config } = useApplicationContext();
  const insets = useSafeAreaInsets();
  if (config.production) return null;

  return (
    <View pointerEvents="box-none" style={[styles.overlay, { top: insets.top }]}>
      <RuntimeEnvironment environments={['development', 'prd-test', 'production']} />
    </View>
  );
}

const styles = StyleSheet.create({
  overlay: { position: 'absolute', left: 0, right: 0 },
});
