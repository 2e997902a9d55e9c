/*
 * Shows the app's logo, name and version, and lets the user check for a newer version.
 * `UpgradeSetup` passes the state of the check to `CheckButton`, which starts a check when pressed
 * and turns the outcome into a toast.
 */
import { Colors } from '@pelloq/look';
import { getDeviceProfile } from '@pelloq/platform/device';
import { Text } from '@pelloq/ui-kit/text';
import { Toast } from '@pelloq/ui-kit/toast';
import { type UpgradeResponse, UpgradeSetup } from '@pelloq/upgrade';
import { useEffect } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useConfig } from '../../config';
import { Images } from '../../images';
import { OutlineButton } from '../OutlineButton';

export function AboutUsScreen() {
  const { bottom } = useSafeAreaInsets();
  // `version` is both displayed and sent. In the request it stands after `...upgrade`, so it wins
  // over a `version` in that configuration.
  const { version, upgrade } = useConfig();
  const { appName } = getDeviceProfile();

  return (
    <View style={[styles.page, { paddingBottom: 24 + bottom }]}>
      <Image source={Images.icon_logo} style={styles.logo} />
      <Text style={styles.name}>{appName}</Text>
      <Text style={styles.version}>当前版本: V {version}</Text>
      <UpgradeSetup themeColor={Colors.PrimaryColor} request={{ ...upgrade, lazy: true, version }}>
        {check => <CheckButton {...check} />}
      </UpgradeSetup>
      <Text style={styles.owner}>
        © {new Date().getFullYear()} {appName}
      </Text>
    </View>
  );
}

type CheckButtonProps = { loading: boolean; data?: UpgradeResponse; error?: Error; refetch: () => void };

/**
 * This is a component of its own because it needs an effect: a hook called directly in the render
 * function above would belong to whichever component calls that function.
 */
function CheckButton({ loading, data, error, refetch }: CheckButtonProps) {
  // Reports the result of each check. If there is a newer version, `UpgradeSetup` shows its own prompt.
  useEffect(() => {
    // The error is tested first, so `data` can't announce success beside it. The comparison with
    // `false` is strict: as long as there is neither an error nor data, no toast appears.
    if (error) Toast.fail(error.message || '检查更新失败');
    else if (data?.appIsNeedUpdate === false) Toast.success('当前已是最新版本');
  }, [data, error]);

  return (
    <OutlineButton
      title={loading ? '检查中...' : '检查更新'}
      loading={loading}
      loadingColor={Colors.PrimaryColor}
      onPress={refetch}
      containerStyle={styles.check}
      style={styles.checkButton}
      textStyle={styles.checkTitle}
    />
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', paddingTop: 96, backgroundColor: Colors.White },
  logo: { width: 48, height: 48 },
  name: { marginTop: 16, fontSize: 18, lineHeight: 26, fontWeight: 'bold', color: Colors.PrimaryFontColor },
  version: { marginTop: 4, fontSize: 14, lineHeight: 20, color: Colors.PlaceholderTextColor },
  check: { marginTop: 32 },
  checkButton: {
    width: 110,
    height: 40,
    borderRadius: 20,
    borderWidth: 1,
    borderColor: Colors.PrimaryColor,
    backgroundColor: 'transparent',
  },
  checkTitle: { fontSize: 14, color: Colors.PrimaryColor },
  owner: { marginTop: 'auto', fontSize: 12, lineHeight: 18, color: Colors.PlaceholderTextColor },
});
