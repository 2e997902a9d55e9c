import { Text } from '@pelloq/ui-kit/text';
import { StyleSheet, View } from 'react-native';
import { Line, Path, Svg } from 'react-native-svg';
import { Colors } from '../../look';
import type { ScoreTrendPoint } from '../boardRecords';
import { dayLabels, scoreMarks } from './trendAxes';
import { trendSeries } from './trendSeries';

export const chartHeight = 220;
const top = 16;
export const floor = chartHeight - 40;
export const left = 52;
const right = 24;

/** Calculates the positions of the points and axis labels in a chart. `width` is the width of the window. */
export function plotOf(points: ScoreTrendPoint[], width: number) {
  const marks = scoreMarks(points.flatMap(point => trendSeries.map(({ key }) => point[key] ?? 0)));
  const [lowest, highest] = [marks[0], marks[marks.length - 1]];
  const step = (width - left - right) / Math.max(1, points.length - 1);
  return {
    left,
    step,
    marks,
    xOf: (index: number) => left + index * step,
    yOf: (score = 0) => floor - ((score - lowest) / (highest - lowest)) * (floor - top),
  };
}

type TrendLinesProps = { points: ScoreTrendPoint[]; width: number };

/** Part of the chart that doesn't change while the user drags the vertical line: grid, lines and axis labels. */
export function TrendLines({ points, width }: TrendLinesProps) {
  const { marks, xOf, yOf } = plotOf(points, width);
  const days = dayLabels(points);

  /**
   * Returns the SVG path of a line. The curve is horizontal at each point, so that it never exceeds the highest and
   * lowest scores.
   */
  const curve = (key: (typeof trendSeries)[number]['key']) =>
    points
      .map((point, index) => {
        const [x, y] = [xOf(index), yOf(point[key])];
        if (index === 0) return `M${x},${y}`;
        const middle = (x + xOf(index - 1)) / 2;
        return `C${middle},${yOf(points[index - 1][key])} ${middle},${y} ${x},${y}`;
      })
      .join('');

  return (
    <>
      <Svg width={width} height={chartHeight}>
        {marks.map(mark => (
          <Line key={mark} x1={left} x2={width - 15} y1={yOf(mark)} y2={yOf(mark)} stroke={Colors.DivideBorderColor} />
        ))}
        {trendSeries.map(({ key, color }) => (
          <Path key={key} d={curve(key)} fill="none" stroke={color} strokeWidth={1.5} />
        ))}
      </Svg>
      {marks.map(mark => (
        <MarkLabel key={mark} top={yOf(mark)}>
          {mark}
        </MarkLabel>
      ))}
      {days.map((day, index) => day && <DayLabel key={day} middle={xOf(index)} day={day} />)}
    </>
  );
}

export const MarkLabel = ({ top: height, children }: { top: number; children: number }) => (
  <Text style={[styles.mark, { top: height - 8 }]}>{children}</Text>
);

export const DayLabel = ({ middle, day }: { middle: number; day: string }) => (
  <View style={[styles.day, { left: middle - DAY_WIDTH / 2 }]}>
    <Text style={styles.dayText}>{day}</Text>
  </View>
);

const DAY_WIDTH = 48;

const styles = StyleSheet.create({
  mark: {
    position: 'absolute',
    left: 0,
    width: left - 10,
    fontSize: 12,
    lineHeight: 16,
    textAlign: 'right',
    color: Colors.PrimaryFontColor,
  },
  day: { position: 'absolute', top: floor + 10, alignItems: 'center', width: DAY_WIDTH },
  dayText: { fontSize: 12, lineHeight: 16, color: Colors.PrimaryFontColor },
});
