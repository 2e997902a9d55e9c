/*
 * Offers an update in a modal window and follows its download. The state of the download lives in
 * `useInstallAppUpdate`, so the component has to stay mounted while it is hidden. Pressing the
 * update button passes the accepted URL to `update`, whose progress then decides which title,
 * buttons and progress display are shown. Hiding and postponing are left to the parent, through
 * `onHide` and `onPutOff`.
 */
import { useApplicationContext } from '@pelloq/application';
import { Button } from '@pelloq/ui-kit/button';
import { Icon } from '@pelloq/ui-kit/icon';
import { ModalWindow } from '@pelloq/ui-kit/modal';
import { ScrollView } from '@pelloq/ui-kit/scroll-view';
import { Text } from '@pelloq/ui-kit/text';
import { Palette } from '@pelloq/ui-kit/theme';
import { Touchable } from '@pelloq/ui-kit/touchable';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { DownloadStatus, getDownloadPercent } from './DownloadStatus';
import { useInstallAppUpdate } from './useInstallAppUpdate';
import type { UpgradeResponse } from './useUpgrade';

type UpgradePromptProps = {
  upgrade: UpgradeResponse;
  /** Whether the dialog is visible. A download continues while it is hidden. */
  visible: boolean;
  themeColor?: string;
  /**
   * Called when an attempt at an optional update has ended, even if a permission was denied.
   */
  onHide: () => void;
  /**
   * Called by both the "下次提醒" button and the close icon.
   */
  onPutOff: () => void;
  /**
   * Receives the downloaded share with two decimals, such as "0.25" for 250 of 1000 bytes. It
   * isn't called while the size is unknown.
   */
  silentProcess?: (ratio: string) => void;
  /** Replaces the default content of the dialog. */
  children?: ReactNode;
};

/**
 * `UpgradeSetup` uses the version as the key, so a new version mounts a new dialog without the old
 * progress, and unmounting the old one aborts its download.
 */
export function UpgradeDialog({
  upgrade: { version, force, releaseNote, packageUrl },
  visible,
  themeColor = '#1A71FF',
  onHide,
  onPutOff,
  silentProcess,
  children,
}: UpgradePromptProps) {
  // HTTP is accepted only if this is exactly false; an undefined value is treated like production.
  const { production } = useApplicationContext();
  const { progress, isUpdating, update } = useInstallAppUpdate({
    version,
    silentProcess,
    // A required update keeps the dialog open after the installer was started, so that the app
    // stays blocked.
    onEnd: () => !force && onHide(),
  });
  // Has to come after the hooks, which React must call in the same order on each render. The
  // progress is therefore up to date when the dialog is shown again.
  if (!visible) return null;

  // Only accepts HTTPS in production. Over an unencrypted connection, an attacker could replace the package with
  // another app.
  const isSafe = packageUrl?.startsWith('https://') || (production === false && packageUrl?.startsWith('http://'));
  const downloadUrl = isSafe && packageUrl ? packageUrl : undefined;
  // If there is no safe download, the user must be able to skip even a required update.
  const canPutOff = !force || !downloadUrl;
  // An unknown size gives undefined, which counts as downloading. Below half a percent, such as
  // 400 of 100000 bytes, the percentage rounds to 0 and the dialog keeps its first title and its
  // buttons, with the update button disabled.
  const isDownloading = progress !== undefined && getDownloadPercent(progress) !== 0;

  // The buttons return when `isUpdating` ends, although `progress` is still set, so a required
  // update can be started again.
  return (
    <ModalWindow aria-label="发现新版本">
      <View style={styles.veil}>
        {children ?? (
          <View role="alertdialog" aria-modal aria-label="发现新版本" style={styles.box}>
            <Text role="heading" style={styles.title}>
              {isDownloading ? '新版本下载中' : '发现新版本'}
            </Text>
            <ScrollView style={styles.scroll}>
              <Text style={styles.note}>{releaseNote?.replaceAll('\\n', '\n')}</Text>
            </ScrollView>
            {isDownloading && <DownloadStatus progress={progress} color={themeColor} />}
            {!(isDownloading && isUpdating) && (
              <View style={styles.buttons}>
                {canPutOff && (
                  <Button style={[styles.button, styles.later]} textStyle={styles.laterLabel} onPress={onPutOff}>
                    下次提醒
                  </Button>
                )}
                {downloadUrl && (
                  <Button
                    disabled={isUpdating}
                    style={[styles.button, { backgroundColor: themeColor }]}
                    disableStyle={styles.disabled}
                    textStyle={styles.label}
                    onPress={() => update(downloadUrl)}
                  >
                    立即更新
                  </Button>
                )}
              </View>
            )}
            {canPutOff && (
              <Touchable aria-label="关闭" hitSlop={13} onPress={onPutOff} style={styles.close}>
                <Icon name="iccamera_close" size={18} color={Palette.Text.Subordinate} />
              </Touchable>
            )}
          </View>
        )}
      </View>
    </ModalWindow>
  );
}

/**
 * `scroll` doesn't grow but may shrink, so a short note keeps the box small and a long one scrolls
 * within 80% of the height.
 */
const styles = StyleSheet.create({
  veil: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 40, backgroundColor: 'rgba(0,0,0,0.5)' },
  box: {
    width: '100%',
    maxWidth: 340,
    maxHeight: '80%',
    gap: 16,
    padding: 20,
    borderRadius: 12,
    backgroundColor: Palette.Theme.White,
  },
  title: { marginHorizontal: 24, fontSize: 18, fontWeight: 'bold', color: Palette.Text.Primary, textAlign: 'center' },
  scroll: { flexGrow: 0, flexShrink: 1 },
  note: { fontSize: 14, lineHeight: 23, color: Palette.Text.Normal },
  buttons: { flexDirection: 'row', gap: 12 },
  button: { flex: 1, height: 42, borderRadius: 21 },
  label: { fontSize: 15, fontWeight: '500' },
  later: { backgroundColor: Palette.Ribs.Background },
  laterLabel: { fontSize: 15, color: Palette.Text.Normal },
  disabled: { opacity: 0.5 },
  close: { position: 'absolute', top: 14, right: 14 },
});
