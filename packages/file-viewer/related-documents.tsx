import { FileIcon, getFileImage } from '@pelloq/business/file-kind';
import { Colors } from '@pelloq/business/look';
import { GlobalItemRow } from '@pelloq/business/title-value-row';
import { Divider } from '@pelloq/ui-kit/divider';
import { Text } from '@pelloq/ui-kit/text';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { StyleSheet, View } from 'react-native';

/** `name` has its ending. */
export type RelatedDocument = { name: string; url: string };

type RelatedDocumentsProps<File> = {
  title: string;
  data?: File[];
  onItemPress: (file: File, index: number) => void;
  /** Of the title's column, which may have to line up with other rows. */
  titleWidth?: number;
  /** Whether a line follows. */
  divided?: boolean;
};

/** The attachments of a record, each with its kind's picture; nothing without any. */
export function RelatedDocuments<File extends RelatedDocument>({
  title,
  data = [],
  onItemPress,
  titleWidth = 70,
  divided = true,
}: RelatedDocumentsProps<File>) {
  if (!data.length) return null;

  const files = data.map((file, index) => (
    <Touchable key={file.url} onPress={() => onItemPress(file, index)} style={styles.file}>
      <FileIcon name={getFileImage(file.name)} size={16} />
      <Text numberOfLines={1} ellipsizeMode="middle" style={styles.name}>
        {file.name}
      </Text>
    </Touchable>
  ));

  return (
    <>
      <GlobalItemRow
        title={title}
        titleContainerStyle={[styles.title, { width: titleWidth }]}
        value={<View style={styles.files}>{files}</View>}
        valueContainerStyle={styles.value}
      />
      {divided && <Divider />}
    </>
  );
}

const styles = StyleSheet.create({
  title: { paddingTop: 6 },
  value: { flex: 1 },
  files: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, paddingBottom: 12 },
  file: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    maxWidth: '100%',
    padding: 8,
    borderRadius: 4,
    backgroundColor: Colors.PrimaryBgColor,
  },
  name: { flexShrink: 1, fontSize: 13, color: Colors.PrimaryFontColor },
});
