/*
 * Draws the frame of the trend chart when there are no points to show. It invents one point per
 * date label and passes them through the same layout function as real data, so both charts share
 * their margins and axis positions.
 */
import { Text } from '@pelloq/ui-kit/text';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Colors } from '../../look';
import { DateAxisLabel, getTrendChartLayout, ScoreAxisLabel, trendChartBottom, trendChartHeight } from './TrendLines';
import { getEmptyChartDateLabels } from './trendAxes';

type EmptyTrendProps = { year: number; month?: number };

/** Empty trend chart: the axes and a message that there is no data. */
export function EmptyTrendChart({ year, month }: EmptyTrendProps) {
  const { width } = useWindowDimensions();
  const labels = getEmptyChartDateLabels(year, month);
  // Only the number of points affects the horizontal spacing: five labels divide the plot into
  // four steps. Empty labels are skipped when drawing but still take up their position.
  const { xOf, yOf, marks } = getTrendChartLayout(
    labels.map((timeScale, index) => ({ timeScale, maxScore: index })),
    width,
  );

  return (
    <View style={styles.chart}>
      <View style={styles.notice}>
        <Text style={styles.text}>暂无数据</Text>
      </View>
      {marks.map(mark => (
        <ScoreAxisLabel key={mark} top={yOf(mark)}>
          {mark}
        </ScoreAxisLabel>
      ))}
      {labels.map((day, index) => day && <DateAxisLabel key={xOf(index)} middle={xOf(index)} day={day} />)}
    </View>
  );
}

/**
 * The notice ends at `trendChartBottom`, so its text is centred above the date axis.
 */
const styles = StyleSheet.create({
  chart: { height: trendChartHeight },
  notice: { alignItems: 'center', justifyContent: 'center', height: trendChartBottom },
  text: { fontSize: 14, color: Colors.PlaceholderTextColor },
});
