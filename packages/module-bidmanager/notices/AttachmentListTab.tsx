/*
 * Renders the attachments of a notice as a scrolling list of rows, or an empty view for an empty
 * array. A row knows only the file's name, while the press handler closes over the whole
 * attachment and returns it through `onItemPress`, so the caller decides how to open it.
 */
import { DivideBorderStyles } from '@pelloq/look';
import { FileIcon, getFileImage } from '@pelloq/look/file-kind';
import { EmptyView } from '@pelloq/ui-kit/empty';
import { ScrollView } from '@pelloq/ui-kit/scroll-view';
import { Text } from '@pelloq/ui-kit/text';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { StyleSheet } from 'react-native';
import { Colors } from '../colors';
import type { Attachment } from '../records';

type AttachmentListTabProps = { files: Attachment[]; onItemPress: (file: Attachment) => void };

export function AttachmentListTab({ files, onItemPress }: AttachmentListTabProps) {
  if (files.length === 0) return <EmptyView title="暂无数据" />;
  // Keys join URL and name, so equal file names under two URLs still give two distinct rows.
  return (
    <ScrollView contentContainerStyle={styles.content}>
      {files.map(file => (
        <AttachmentRow key={`${file.url} ${file.name}`} name={file.name} onPress={() => onItemPress(file)} />
      ))}
    </ScrollView>
  );
}

/**
 * The default '-' applies only to an undefined name, and it feeds both the label and the icon
 * lookup.
 */
export const AttachmentRow = ({ name = '-', onPress }: { name?: string; onPress: () => void }) => (
  <Touchable onPress={onPress} style={[styles.row, DivideBorderStyles.bottom]}>
    <FileIcon name={getFileImage(name)} size={32} />
    <Text numberOfLines={2} style={styles.name}>
      {name}
    </Text>
  </Touchable>
);

const styles = StyleSheet.create({
  content: { paddingHorizontal: 16, paddingBottom: 32 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 14, paddingVertical: 14 },
  name: { flex: 1, fontSize: 14, lineHeight: 20, color: Colors.PrimaryFontColor },
});
