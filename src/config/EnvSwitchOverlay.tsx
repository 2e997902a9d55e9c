import { useApplicationContext } from '@pelloq/application';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { RuntimeEnvironment } from './RuntimeEnvironment';

/** The switch as the login screen lays it over its top edge; builds for production don't show it. */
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
