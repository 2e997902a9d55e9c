/*
 * Computes the geometry of the trend chart and draws its static part. `getTrendChartLayout` turns
 * points and window width into coordinates, which `TrendLines`, the empty chart and the draggable
 * line all use, so that they agree. `TrendLines` draws the grid and curves as SVG and lays the
 * axis labels over them as ordinary text.
 */
import { Text } from '@pelloq/ui-kit/text';
import { StyleSheet, View } from 'react-native';
import { Line, Path, Svg } from 'react-native-svg';
import { Colors } from '../../look';
import type { ScoreTrendPoint } from '../boardRecords';
import { getDateAxisLabels, getScoreAxisLabels } from './trendAxes';
import { scoreTrendSeries } from './trendSeries';

export const trendChartHeight = 220;
/**
 * `ScoreTrendChart` repeats this 16 and the 40 below as insets of its strip, so that the vertical
 * line spans exactly the plot. Change them together.
 */
const top = 16;
export const trendChartBottom = trendChartHeight - 40;
export const trendChartLeft = 52;
const right = 24;

/** Calculates the positions of the points and axis labels in a chart. `width` is the width of the window. */
export function getTrendChartLayout(points: ScoreTrendPoint[], width: number) {
  // A missing score counts as 0 here and in `yOf`, so the axis also covers the points drawn for
  // it.
  const marks = getScoreAxisLabels(points.flatMap(point => scoreTrendSeries.map(({ key }) => point[key] ?? 0)));
  // Relies on ascending marks with at least two different values, because `yOf` divides by their
  // difference.
  const [lowest, highest] = [marks[0], marks[marks.length - 1]];
  // With a width of 400 and five points, the step is (400 - 52 - 24) / 4 = 81. `Math.max` avoids
  // dividing by zero for a single point, which then sits at the left edge.
  const step = (width - trendChartLeft - right) / Math.max(1, points.length - 1);
  return {
    left: trendChartLeft,
    step,
    marks,
    xOf: (index: number) => trendChartLeft + index * step,
    // Vertical positions grow downwards. With marks from 0 to 100, a score of 50 is at 180 - 0.5 *
    // 164 = 98.
    yOf: (score = 0) => trendChartBottom - ((score - lowest) / (highest - lowest)) * (trendChartBottom - top),
  };
}

type TrendLinesProps = { points: ScoreTrendPoint[]; width: number };

/** Part of the chart that doesn't change while the user drags the vertical line: grid, lines and axis labels. */
export function TrendLines({ points, width }: TrendLinesProps) {
  const { marks, xOf, yOf } = getTrendChartLayout(points, width);
  const days = getDateAxisLabels(points);

  /**
   * Returns the SVG path of a line. The curve is horizontal at each point, so that it never exceeds the highest and
   * lowest scores.
   */
  const curve = (key: (typeof scoreTrendSeries)[number]['key']) =>
    points
      .map((point, index) => {
        const [x, y] = [xOf(index), yOf(point[key])];
        if (index === 0) return `M${x},${y}`;
        // Both control points lie halfway between the two points, each at the height of its own
        // end.
        const middle = (x + xOf(index - 1)) / 2;
        return `C${middle},${yOf(points[index - 1][key])} ${middle},${y} ${x},${y}`;
      })
      .join('');

  return (
    <>
      <Svg width={width} height={trendChartHeight}>
        {marks.map(mark => (
          <Line
            key={mark}
            x1={trendChartLeft}
            x2={width - 15}
            y1={yOf(mark)}
            y2={yOf(mark)}
            stroke={Colors.DivideBorderColor}
          />
        ))}
        {scoreTrendSeries.map(({ key, color }) => (
          <Path key={key} d={curve(key)} fill="none" stroke={color} strokeWidth={1.5} />
        ))}
      </Svg>
      {marks.map(mark => (
        <ScoreAxisLabel key={mark} top={yOf(mark)}>
          {mark}
        </ScoreAxisLabel>
      ))}
      {days.map((day, index) => day && <DateAxisLabel key={day} middle={xOf(index)} day={day} />)}
    </>
  );
}

/**
 * Moves up by half the line height of 16 to centre the number on its grid line.
 */
export const ScoreAxisLabel = ({ top: height, children }: { top: number; children: number }) => (
  <Text style={[styles.mark, { top: height - 8 }]}>{children}</Text>
);

export const DateAxisLabel = ({ middle, day }: { middle: number; day: string }) => (
  <View style={[styles.day, { left: middle - DAY_WIDTH / 2 }]}>
    <Text style={styles.dayText}>{day}</Text>
  </View>
);

/**
 * Half of this equals the `right` margin of 24, so the label of the last point ends at the
 * window's edge.
 */
const DAY_WIDTH = 48;

const styles = StyleSheet.create({
  mark: {
    position: 'absolute',
    left: 0,
    width: trendChartLeft - 10,
    fontSize: 12,
    lineHeight: 16,
    textAlign: 'right',
    color: Colors.PrimaryFontColor,
  },
  day: { position: 'absolute', top: trendChartBottom + 10, alignItems: 'center', width: DAY_WIDTH },
  dayText: { fontSize: 12, lineHeight: 16, color: Colors.PrimaryFontColor },
});
