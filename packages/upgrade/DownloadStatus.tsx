/*
 * Shows how far a download has come, in megabytes and, if the file size is known, also as a total
 * and a progress bar. At 100 percent, a message about the installation replaces all of this.
 */
import type { DownloadProgress } from '@pelloq/platform/files';
import { Progress } from '@pelloq/ui-kit/progress';
import { Text } from '@pelloq/ui-kit/text';
import { Palette } from '@pelloq/ui-kit/theme';
import { StyleSheet, View } from 'react-native';

/**
 * A megabyte is 1024 * 1024 bytes here, so 1572864 bytes become "1.50Mb".
 */
const formatMegabytes = (bytes: number) => `${(bytes / 1048576).toFixed(2)}Mb`;

/** Returns the download progress in percent. Undefined if the server doesn't send the file size. */
export const getDownloadPercent = ({ received, total }: DownloadProgress) =>
  total ? Math.round((received / total) * 100) : undefined;

type DownloadStatusProps = { progress: DownloadProgress; color: string };

export function DownloadStatus({ progress, color }: DownloadStatusProps) {
  const { received, total } = progress;
  const percent = getDownloadPercent(progress);
  // The percentage is rounded, so this text already appears at 995 of 1000 bytes. It can't appear
  // while the size is unknown.
  if (percent === 100) return <Text style={styles.text}>下载完成，开始安装</Text>;

  return (
    <View style={styles.status}>
      <Text style={styles.text}>
        下载进度：{formatMegabytes(received)}
        {total ? `/${formatMegabytes(total)}` : ''}
      </Text>
      {percent !== undefined && <Progress percent={percent} strokeWidth={4} strokeColor={color} />}
      <Text style={styles.hint}>新版本正在努力下载中，请稍等</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  status: { gap: 8 },
  text: { fontSize: 14, color: Palette.Text.Primary },
  hint: { fontSize: 12, color: Palette.Text.Subordinate },
});
