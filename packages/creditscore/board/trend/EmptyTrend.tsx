/*
 * Draws the axes of a trend chart for a period without scores, with a notice in place of the
 * lines. The labels for the year or month become made-up points, from which `plotOf` derives the
 * positions for the window width.
 */
import { Text } from '@pelloq/ui-kit/text';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Colors } from '../../look';
import { chartHeight, DayLabel, floor, MarkLabel, plotOf } from './TrendLines';
import { emptyLabels } from './trendAxes';

type EmptyTrendProps = { year: number; month?: number };

/** Empty trend chart: the axes and a message that there is no data. */
export function EmptyTrend({ year, month }: EmptyTrendProps) {
  const { width } = useWindowDimensions();
  const labels = emptyLabels(year, month);
  // The index stands in as a score, just to give the score axis some values. None of these numbers
  // is drawn as a line.
  const { xOf, yOf, marks } = plotOf(
    labels.map((timeScale, index) => ({ timeScale, maxScore: index })),
    width,
  );

  return (
    <View style={styles.chart}>
      <View style={styles.notice}>
        <Text style={styles.text}>暂无数据</Text>
      </View>
      {marks.map(mark => (
        <MarkLabel key={mark} top={yOf(mark)}>
          {mark}
        </MarkLabel>
      ))}
      {labels.map((day, index) => day && <DayLabel key={xOf(index)} middle={xOf(index)} day={day} />)}
    </View>
  );
}

const styles = StyleSheet.create({
  chart: { height: chartHeight },
  notice: { alignItems: 'center', justifyContent: 'center', height: floor },
  text: { fontSize: 14, color: Colors.PlaceholderTextColor },
});
