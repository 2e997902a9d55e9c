/*
 * Lays out a record card with a title line, labelled rows and optional content below them. An
 * empty or missing title is shown as "--".
 */
import { Text } from '@pelloq/ui-kit/text';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../../look';
import { AssessInfoRow, RecordCard } from '../../look/RecordCard';

type ResultCardProps = {
  title?: string;
  /** Stands behind the title. */
  mark?: ReactNode;
  /** Stands at the far end of the title's line. */
  state?: ReactNode;
  /**
   * The row title is also the React key, so it has to be unique within a card. The value may be
   * missing.
   */
  rows: [title: string, value?: string][];
  children?: ReactNode;
};

export const ResultCard = ({ title, mark, state, rows, children }: ResultCardProps) => (
  <RecordCard>
    <View style={styles.top}>
      <View style={styles.titleSide}>
        <Text style={styles.title}>{title || '--'}</Text>
        {mark}
      </View>
      {state}
    </View>
    {rows.map(([name, value]) => (
      <AssessInfoRow key={name} title={name} value={value} />
    ))}
    {children}
  </RecordCard>
);

/**
 * `titleSide` takes the free width, which pushes `state` to the far end, and a long title shrinks
 * to leave room for `mark`.
 */
const styles = StyleSheet.create({
  top: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  titleSide: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  title: { flexShrink: 1, fontSize: 16, lineHeight: 24, fontWeight: 'bold', color: Colors.PrimaryFontColor },
});
