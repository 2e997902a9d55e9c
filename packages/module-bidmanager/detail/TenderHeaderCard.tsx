/*
 * Draws the white card that both tender headers fill with their rows, and exports the label and
 * value styles so that the rows look the same in both. A missing or empty title shows as a dash.
 */
import { Text } from '@pelloq/ui-kit/text';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../colors';

type HeaderCardProps = { title?: string; children: ReactNode };

/** Card at the top of a tender's detail screen. */
export const TenderHeaderCard = ({ title, children }: HeaderCardProps) => (
  <View style={styles.card}>
    <Text role="heading" selectable style={styles.title}>
      {title || '-'}
    </Text>
    {children}
  </View>
);

/**
 * Stays above `tenderHeaderCardRowProps`, which reads two of these styles while the module loads.
 */
const styles = StyleSheet.create({
  card: { gap: 8, padding: 16, borderRadius: 8, backgroundColor: Colors.White },
  title: { marginBottom: 2, fontSize: 16, lineHeight: 24, fontWeight: 'bold', color: Colors.PrimaryFontColor },
  label: { width: 60, marginRight: 12, fontSize: 13, lineHeight: 20, color: Colors.PlaceholderTextColor },
  value: { fontSize: 13, lineHeight: 20, color: Colors.SecondaryFontColor },
});

/** Props for the rows of the header card. */
export const tenderHeaderCardRowProps = { empty: '-', titleStyle: styles.label, valueStyle: styles.value };
