/*
 * Lays out a misconduct record as titled sections in one scrollable card. Each section receives
 * prepared rows and decides by the value of a row whether to draw text or a list of attachments;
 * opening a file is left to the screen.
 */
import { RelatedDocuments } from '@pelloq/file-viewer/related-documents';
import { DivideBorderStyles } from '@pelloq/look';
import { TitleValueRow } from '@pelloq/look/title-value-row';
import { ScrollView } from '@pelloq/ui-kit/scroll-view';
import { Text } from '@pelloq/ui-kit/text';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../colors';
import type { DetailRow, MisconductAttachment } from './record';

type DetailSectionProps = {
  title: string;
  /**
   * Titles serve as React keys, so they must be unique within a section.
   */
  rows?: DetailRow[];
  /**
   * Called with the pressed attachment. Without it, pressing a file does nothing.
   */
  onOpen?: (file: MisconductAttachment) => void;
  children?: ReactNode;
};

/**
 * A row with a non-empty array becomes a list of documents, in which a file without a name is
 * called "附件". An empty array is turned into an empty text, so the row falls back to "-" like any
 * other row without a value. The title column of the documents is 100 wide to line up with the
 * text rows, whose title takes 95 plus a margin of 5.
 */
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
          data={row.value.map(file => ({ ...file, name: file.filename ?? '附件', url: file.key }))}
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

/** Scrollable card that contains the sections of a misconduct record. */
export const DetailSectionsCard = ({ children }: { children: ReactNode }) => (
  <ScrollView style={styles.page} contentContainerStyle={styles.content}>
    <View style={styles.card}>{children}</View>
  </ScrollView>
);

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { padding: 12, paddingBottom: 24 },
  card: { overflow: 'hidden', paddingHorizontal: 16, borderRadius: 8, backgroundColor: Colors.White },
  // Moves the last section's bottom border out of the card, which clips it.
  section: { gap: 6, marginBottom: -StyleSheet.hairlineWidth, paddingVertical: 16 },
  heading: { marginBottom: 4, fontSize: 16, fontWeight: 'bold', color: Colors.PrimaryFontColor },
  title: { width: 95, marginRight: 5 },
});
