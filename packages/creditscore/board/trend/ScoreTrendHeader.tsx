/*
 * Shows the chart's title above a legend with one entry per series. With a selected point, the
 * header turns into a coloured card that adds the date and the score of each series; without one,
 * the legend shows just the names.
 */
import { LightBackgroundColors } from '@pelloq/look';
import { Text } from '@pelloq/ui-kit/text';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../../look';
import { type ScoreTrendSeriesKey, scoreTrendSeries } from './trendSeries';

type ScoreTrendHeaderProps = {
  title: string;
  /**
   * Scores may be missing, and then show as 0. `ScoreTrendChart` passes a whole point here, with
   * its date already formatted.
   */
  selected?: { date: string } & Partial<Record<ScoreTrendSeriesKey, number>>;
};

/** Title and legend of the chart, with the scores at the selected point. */
export const ScoreTrendHeader = ({ title, selected }: ScoreTrendHeaderProps) => (
  <View style={[styles.header, selected && styles.selected]}>
    <View style={styles.row}>
      <Text numberOfLines={1} style={styles.title}>
        {title}
      </Text>
      {selected && <Text style={styles.date}>{selected.date}</Text>}
    </View>
    <View style={[styles.row, styles.legend]}>
      {scoreTrendSeries.map(({ key, name, color }) => (
        <View key={key} style={styles.series}>
          <View style={[styles.bar, { backgroundColor: color }]} />
          <Text style={styles.value}>{selected ? `${name}: ${selected[key] || 0}` : name}</Text>
        </View>
      ))}
    </View>
  </View>
);

/**
 * The fixed height keeps the chart below in place whether or not a point is selected.
 */
const styles = StyleSheet.create({
  header: { justifyContent: 'center', height: 63, marginTop: 8, marginHorizontal: 15, borderRadius: 4 },
  selected: { paddingHorizontal: 10, backgroundColor: LightBackgroundColors.blue },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { flex: 1, fontSize: 16, fontWeight: 'bold', color: Colors.PrimaryFontColor },
  date: { fontSize: 12, color: Colors.PlaceholderTextColor },
  legend: { gap: 14, marginTop: 8 },
  series: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  bar: { width: 8, height: 2 },
  value: { fontSize: 13, color: Colors.PrimaryFontColor },
});
