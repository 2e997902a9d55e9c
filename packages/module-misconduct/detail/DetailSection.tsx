import { DivideBorderStyles } from '@pelloq/business/look';
import { TitleValueRow } from '@pelloq/business/title-value-row';
import { RelatedDocuments } from '@pelloq/file-viewer/related-documents';
import { Text } from '@pelloq/ui-kit/text';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../colors';
import type { DetailRow, MisconductAttachment } from './record';

type DetailSectionProps = {
  title: string;
  rows?: DetailRow[];
  onOpen?: (file: MisconductAttachment) => void;
  children?: ReactNode;
};

export const DetailSection = ({ title, rows = [], onOpen, children }: DetailSectionProps) => (
  <View style={[styles.section, DivideBorderStyles.bottom]}>
    <Text role="heading" style={styles.heading}>
      {title}
    </Text>
    {rows.map(row =>
      Array.isArray(row.value) && row.value.length > 0 ? (
        <RelatedDocuments
          key={row.title}
          title={row.title}
          titleWidth={100}
          divided={false}
          data={row.value.map(file => ({ ...file, name: file.filename, url: file.key }))}
          onItemPress={file => onOpen?.(file)}
        />
      ) : (
        <TitleValueRow
          key={row.title}
          title={row.title}
          value={Array.isArray(row.value) ? '' : row.value}
          empty="-"
          titleStyle={styles.title}
        />
      ),
    )}
    {children}
  </View>
);

const styles = StyleSheet.create({
  section: { gap: 6, paddingVertical: 16, marginHorizontal: 16 },
  heading: { marginBottom: 4, fontSize: 16, fontWeight: 'bold', color: Colors.PrimaryFontColor },
  title: { width: 95, marginRight: 5 },
});
