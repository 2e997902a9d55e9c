import { FileChips } from '@pelloq/look/file-kind';
import { GlobalItemRow } from '@pelloq/look/title-value-row';
import { Divider } from '@pelloq/ui-kit/divider';
import { StyleSheet } from 'react-native';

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

  return (
    <>
      <GlobalItemRow
        title={title}
        titleContainerStyle={[styles.title, { width: titleWidth }]}
        value={<FileChips files={data} nameOf={({ name }) => name} onPress={onItemPress} />}
        valueContainerStyle={styles.value}
      />
      {divided && <Divider />}
    </>
  );
}

const styles = StyleSheet.create({
  title: { paddingTop: 6 },
  value: { flex: 1, paddingBottom: 12 },
});
