/*
 * Shows a supplier summary as a title with a ratio, followed by two rows of three counts. All
 * figures come from one optional prop, and a missing one is shown as 0, so the panel keeps its
 * layout before the data has arrived.
 */
import { Text } from '@pelloq/ui-kit/text';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../look';
import type { SupplierDataSummary } from './boardRecords';
import { SectionGap, SectionSubTitle } from './sections';

export function SupplierSummaryPanel({ dataSummary = {} }: { dataSummary?: SupplierDataSummary }) {
  // With 12 assessed suppliers out of 40 the title ends in 12/40, and without a summary in 0/0.
  // These defaults replace undefined only, not null.
  const { supplierAssessCount = 0, supplierTotalCount = 0 } = dataSummary;
  return (
    <>
      <SectionSubTitle title={`分供方实时考核情况汇总（${supplierAssessCount}/${supplierTotalCount}）`} />
      <View style={styles.row}>
        <SummaryCountCell tag="物资" count={dataSummary.materialCategoryCount} />
        <View style={styles.upright} />
        <SummaryCountCell tag="劳务分包" count={dataSummary.laborCategoryCount} />
        <View style={styles.upright} />
        <SummaryCountCell tag="专业分包" count={dataSummary.professionalCategoryCount} />
      </View>
      <View style={styles.level} />
      <View style={styles.row}>
        <SummaryCountCell tag="设备" count={dataSummary.equipmentCategoryCount} />
        <View style={styles.upright} />
        <SummaryCountCell tag="履约预警" count={dataSummary.performanceWarningCount} />
        <View style={styles.upright} />
        <SummaryCountCell tag="信用预警" count={dataSummary.creditWarningCount} />
      </View>
      <SectionGap />
    </>
  );
}

/**
 * Cells share the width of their row equally through `flex: 1`, however many digits a count has.
 */
const SummaryCountCell = ({ tag, count = 0 }: { tag: string; count?: number }) => (
  <View style={styles.cell}>
    <Text style={styles.count}>{count}</Text>
    <Text style={styles.tag}>{tag}(个)</Text>
  </View>
);

/**
 * The thinnest line that the device can draw, used as the width of the upright dividers and the
 * height of the level one.
 */
const hairline = StyleSheet.hairlineWidth;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  cell: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 2, height: 70 },
  count: { fontSize: 24, fontWeight: 'bold', color: Colors.PrimaryFontColor },
  tag: { fontSize: 12, color: Colors.PlaceholderTextColor },
  upright: { width: hairline, height: 40, backgroundColor: Colors.DivideBorderColor },
  level: { height: hairline, marginHorizontal: 15, backgroundColor: Colors.DivideBorderColor },
});
