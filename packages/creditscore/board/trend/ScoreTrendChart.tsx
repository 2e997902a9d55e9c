import { readableDateString } from '@pelloq/look/date';
import { SnapScroller } from '@pelloq/ui-kit/snap-scroller';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Colors } from '../../look';
import type { ScoreTrend } from '../boardRecords';
import { EmptyTrendChart } from './EmptyTrendChart';
import { ScoreTrendHeader } from './ScoreTrendHeader';
import { getTrendChartLayout, TrendLines, trendChartHeight } from './TrendLines';
import { scoreTrendSeries } from './trendSeries';

type ScoreTrendChartProps = {
  scoreTrend?: ScoreTrend;
  title: string;
  year: number;
  /** Month from 0 to 11. Undefined for a whole year. */
  month?: number;
};

/**
 * Line chart of the highest, average and lowest scores over time. The user can drag a vertical line, and the header
 * shows the scores at its position.
 */
export function ScoreTrendChart({ scoreTrend, title, year, month }: ScoreTrendChartProps) {
  const { width } = useWindowDimensions();
  const [choice, setChoice] = useState({ scoreTrend, index: 0 });
  // Points without a date have no position on the time axis.
  const points = (scoreTrend?.ratingScoreList ?? []).filter(({ timeScale }) => timeScale);
  const last = points.length - 1;
  if (last < 0) {
    return (
      <>
        <ScoreTrendHeader title={title} />
        <EmptyTrendChart year={year} month={month} />
      </>
    );
  }

  // Selects the first point again after the data has changed.
  const index = choice.scoreTrend === scoreTrend ? choice.index : 0;
  const select = (next: number) => setChoice({ scoreTrend, index: Math.max(0, Math.min(next, last)) });
  const plot = getTrendChartLayout(points, width);
  const point = points[index];
  const date = readableDateString(point.timeScale.slice(0, 10));

  return (
    <>
      <ScoreTrendHeader title={title} selected={{ ...point, date }} />
      <View style={styles.chart}>
        <View style={styles.strip}>
          {/* The scroll position runs in the opposite direction: at the start of the scroller, the vertical line is at
              the last point of the chart. */}
          <SnapScroller
            horizontal
            role="slider"
            aria-label={title}
            aria-valuenow={index}
            aria-valuetext={date}
            size={width}
            step={plot.step}
            count={points.length}
            index={last - index}
            onPass={stop => select(last - stop)}
            onRest={stop => select(last - stop)}
          >
            <Touchable
              accessible={false}
              pressedStyle={null}
              onPress={({ nativeEvent }) => select(Math.round((nativeEvent.pageX - plot.left) / plot.step))}
              style={StyleSheet.absoluteFill}
            >
              <View style={[styles.line, { left: plot.left + last * plot.step }]} />
            </Touchable>
          </SnapScroller>
        </View>
        <View style={styles.drawing}>
          <TrendLines points={points} width={width} />
          {scoreTrendSeries.map(({ key, color }) => (
            <View
              key={key}
              style={[
                styles.dot,
                { backgroundColor: color, left: plot.xOf(index) - DOT / 2, top: plot.yOf(point[key]) - DOT / 2 },
              ]}
            />
          ))}
        </View>
      </View>
    </>
  );
}

const DOT = 8;

const styles = StyleSheet.create({
  chart: { height: trendChartHeight },
  strip: { position: 'absolute', top: 16, right: 0, bottom: 40, left: 0 },
  line: { position: 'absolute', top: 0, bottom: 0, width: 1, backgroundColor: Colors.DisabledColor },
  drawing: { position: 'absolute', inset: 0, pointerEvents: 'none' },
  dot: { position: 'absolute', width: DOT, height: DOT, borderRadius: DOT / 2 },
});
