/*
 * Shows an error notice for a missing permission, with a button that leads to the app's settings.
 * It holds no state, so it stays until the caller stops rendering it.
 */
import { openAppSettings } from '@pelloq/platform/permissions';
import { Button } from '@pelloq/ui-kit/button';
import { EmptyView } from '@pelloq/ui-kit/empty';
import { StyleSheet } from 'react-native';

type PermissionMissingProps = {
  title: string;
  textColor?: string;
  onClose: () => void;
};

export function PermissionDeniedNotice({ title, textColor, onClose }: PermissionMissingProps) {
  const goToSettings = () => {
    // `onClose` follows without waiting for the user's return, so it says nothing about whether
    // access was granted.
    openAppSettings();
    onClose();
  };

  return (
    <EmptyView
      status="error"
      title={title}
      textColor={textColor}
      button={
        <Button style={styles.button} textStyle={styles.label} round="both" onPress={goToSettings}>
          去设置
        </Button>
      }
    />
  );
}

const styles = StyleSheet.create({
  button: { width: 100, height: 40, marginTop: 8 },
  label: { fontSize: 15 },
});
