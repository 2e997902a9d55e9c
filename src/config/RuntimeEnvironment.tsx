import { exitApp } from '@pelloq/platform/system';
import { useApplicationContext } from '@pelloq/ui-kit/application';
import { useSkipFirst } from '@pelloq/ui-kit/state';
import { Text } from '@pelloq/ui-kit/text';
import { Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Colors } from '../look';
import { deploymentOf, useRuntimeEnvironment } from './environment';
import { hasSettings } from './settings';

type RuntimeEnvironmentProps = {
  environments?: string[];
  /** Called with the newly chosen name, right before the app exits to start anew with it. */
  onChange?: (environment: string) => void;
};

export function RuntimeEnvironment({
  environments = ['qa', 'prd-test', 'production'],
  onChange,
}: RuntimeEnvironmentProps) {
  const [current, setCurrent] = useRuntimeEnvironment();

  useSkipFirst(() => {
    onChange?.(current);
    exitApp();
  }, [current]);

  return (
    <View style={styles.row}>
      {environments.map(name => {
        const disabled = name === current || !hasSettings(deploymentOf(name));
        return (
          <Pressable
            key={name}
            accessibilityRole="button"
            disabled={disabled}
            onPress={() => setCurrent(name)}
            style={[styles.button, disabled && styles.disabled]}
          >
            <Text style={styles.name}>{name}</Text>
          </Pressable>
        );
      })}
    </View>
  );
}

/** The switch as the login screen lays it over its top edge; builds for production don't show it. */
export function EnvSwitchOverlay() {
  const { config } = useApplicationContext();
  const insets = useSafeAreaInsets();
  if (config.production) return null;

  return (
    <View style={[styles.overlay, { top: insets.top }]}>
      <RuntimeEnvironment environments={['development', 'prd-test', 'production']} />
    </View>
  );
}

const styles = StyleSheet.create({
  overlay: { position: 'absolute', left: 0, right: 0 },
  row: { flexDirection: 'row', justifyContent: 'center', gap: 8, paddingVertical: 8 },
  button: { paddingHorizontal: 10, paddingVertical: 4, borderRadius: 12, backgroundColor: Colors.PrimaryBgColor },
  disabled: { opacity: 0.45 },
  name: { fontSize: 12, color: Colors.PrimaryFontColor },
});
