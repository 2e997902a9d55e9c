/*
 * Shows a row of buttons, one for each server environment, and restarts the app's life with the
 * chosen one. A press stores the name under the key that the configuration is read from, informs
 * the caller and then closes the app. The next start picks the stored name up.
 */
import { Colors } from '@pelloq/look/colors';
import { exitApp } from '@pelloq/platform/system';
import { Text } from '@pelloq/ui-kit/text';
import { Toast } from '@pelloq/ui-kit/toast';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { StyleSheet, View } from 'react-native';
import { getDeploymentForEnvironment, useRuntimeEnvironment } from './environment';
import { hasDeploymentSettings } from './settings';

type RuntimeEnvironmentProps = {
  environments?: string[];
  /** Called with the chosen environment, right before the app exits to restart with it. */
  onChange?: (environment: string) => void;
};

export function RuntimeEnvironment({
  environments = ['qa', 'prd-test', 'production'],
  onChange,
}: RuntimeEnvironmentProps) {
  const [current, setCurrent] = useRuntimeEnvironment();

  // The order matters: once the app exits, nothing after that call is sure to run, so storing and
  // `onChange` come first. Where the app can't close itself, the toast asks the user to reopen it.
  function choose(name: string) {
    setCurrent(name);
    onChange?.(name);
    if (!exitApp()) Toast.info('请重新打开应用');
  }

  return (
    <View pointerEvents="box-none" style={styles.row}>
      {environments.map(name => {
        // The settings check keeps a name from running with another deployment's settings. For
        // example, "prd-test" needs "stg"; without that entry getDeploymentSettings would fall
        // back to "qa" or "production".
        const disabled = name === current || !hasDeploymentSettings(getDeploymentForEnvironment(name));
        return (
          <Touchable
            key={name}
            disabled={disabled}
            onPress={() => choose(name)}
            style={[styles.button, disabled && styles.disabled]}
          >
            <Text style={styles.name}>{name}</Text>
          </Touchable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: 8, paddingVertical: 8 },
  button: { paddingHorizontal: 10, paddingVertical: 4, borderRadius: 12, backgroundColor: Colors.PrimaryBgColor },
  disabled: { opacity: 0.45 },
  name: { fontSize: 12, color: Colors.PrimaryFontColor },
});
