/*
 * Draws one entry of a directory listing: icon, name, and below them the file count and size, with
 * a hairline at the bottom. The row loads nothing itself. Its parent passes in count and size, and
 * renders the row again once they are known.
 */
import { Colors } from '@pelloq/look';
import { FileIcon } from '@pelloq/look/file-kind';
import type { FileEntry } from '@pelloq/platform/files';
import { Text } from '@pelloq/ui-kit/text';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { StyleSheet, View } from 'react-native';
import { getImage } from './fileKinds';
import { formatFileSize } from './formatFileSize';

type DirectoryRowProps = {
  entry: FileEntry;
  /** Number of files in a directory. Undefined for files and until the directory has been read. */
  count?: number;
  /**
   * Size in bytes. Undefined leaves the text blank, whereas 0 still goes through `formatFileSize`,
   * because the check is for undefined and not for a falsy value. `count` works the same way: 0 is
   * shown as a number, undefined as "-".
   */
  size?: number;
  onPress: () => void;
};

export function DirectoryRow({ entry, count, size, onPress }: DirectoryRowProps) {
  return (
    <Touchable style={styles.row} onPress={onPress}>
      <FileIcon name={getImage(entry.type === 'file', entry.filename)} size={46} />
      <View style={styles.text}>
        <Text style={styles.name}>{entry.filename}</Text>
        <View style={styles.details}>
          <Text style={styles.detail}>{count === undefined ? '-' : `共 ${count} 个文件`}</Text>
          <Text style={styles.detail}>{size === undefined ? '' : formatFileSize(size)}</Text>
        </View>
      </View>
      <View style={styles.divider} />
    </Touchable>
  );
}

/**
 * `text` takes the width that the icon leaves over. The divider is positioned absolutely, so it
 * adds no height and isn't affected by the row's `gap`.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingHorizontal: 15, paddingVertical: 10 },
  text: { flex: 1, gap: 4 },
  name: { fontSize: 16, color: Colors.PrimaryFontColor },
  details: { flexDirection: 'row', justifyContent: 'space-between' },
  detail: { fontSize: 14, color: Colors.PlaceholderTextColor },
  divider: {
    position: 'absolute',
    left: 15,
    right: 15,
    bottom: 0,
    height: StyleSheet.hairlineWidth,
    backgroundColor: Colors.PrimaryBgColor,
  },
});
