import { FileLinkRow } from '@pelloq/look/file-kind';
import { GlobalItemRow } from '@pelloq/look/title-value-row';
import { Divider } from '@pelloq/ui-kit/divider';
import { StyleSheet } from 'react-native';

/** `name` includes the file extension. */
export type RelatedDocument = { name: string; url: string };

type RelatedDocumentsProps<File> = {
  title: string;
  data?: File[];
  onItemPress: (file: File, index: number) => void;
  /** Width of the title column. Set it to align the title with other rows. */
  titleWidth?: number;
  /** Whether to show a divider below. */
  divided?: boolean;
};

/** Row with a record's attachments, each with an icon for its file type. Renders nothing without attachments. */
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
        value={<FileLinkRow files={data} nameOf={({ name }) => name} onPress={onItemPress} />}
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
