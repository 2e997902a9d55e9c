import { TitleValueRow, type TitleValueRowProps } from '@pelloq/business/title-value-row';
import { Text } from '@pelloq/ui-kit/text';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../../look';

type ResultCardProps = {
  title?: string;
  /** Stands behind the title. */
  mark?: ReactNode;
  /** Stands at the far end of the title's line. */
  state?: ReactNode;
  rows: [title: string, value?: string][];
  children?: ReactNode;
};

export const ResultCard = ({ title, mark, state, rows, children }: ResultCardProps) => (
  <View style={styles.card}>
    <View style={styles.top}>
      <View style={styles.titleSide}>
        <Text style={styles.title}>{title || '--'}</Text>
        {mark}
      </View>
      {state}
    </View>
    {rows.map(([name, value]) => (
      <ResultDescriptionRow key={name} title={name} value={value} titleStyle={styles.name} />
    ))}
    {children}
  </View>
);

export const ResultDescriptionRow = ({ style, ...row }: TitleValueRowProps) => (
  <TitleValueRow empty="--" style={[styles.row, style]} {...row} />
);

const styles = StyleSheet.create({
  card: { marginTop: 12, padding: 12, borderRadius: 8, backgroundColor: Colors.White },
  top: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  titleSide: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  title: { flexShrink: 1, fontSize: 16, lineHeight: 24, fontWeight: '500', color: Colors.PrimaryFontColor },
  row: { marginTop: 12 },
  name: { width: 60 },
});
