import { Colors } from '@pelloq/look';
import { Text } from '@pelloq/ui-kit/text';
import { Fragment, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Line, Polygon, Svg } from 'react-native-svg';

export type RadarChartData = {
  axes: { label: string; max: number }[];
  /** One value for each axis, in the same order. */
  series: { color: string; values: number[] }[];
};

type ChartViewProps = { option: RadarChartData; height?: number };

/** Radar chart that fills the available width. */
export function ChartView({ option: { axes, series }, height = 280 }: ChartViewProps) {
  const [width, setWidth] = useState(0);
  const centre = { x: width / 2, y: height * 0.52 };
  // Leaves space for the axis labels on both sides.
  const radius = Math.min(105, height * 0.35, width * 0.32);

  /**
   * Returns a point on an axis: `share` is 0 at the centre and 1 at the outer end, and `beyond` adds a distance in
   * pixels. The first axis points up, the others follow counterclockwise.
   */
  const pointOn = (axis: number, share: number, beyond = 0) => {
    const angle = (2 * Math.PI * axis) / axes.length;
    const distance = radius * share + beyond;
    return { x: centre.x - distance * Math.sin(angle), y: centre.y - distance * Math.cos(angle) };
  };
  const outline = (shares: number[]) =>
    shares.map((share, axis) => Object.values(pointOn(axis, share)).join()).join(' ');

  return (
    <View onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)} style={{ height }}>
      {width > 0 && (
        <>
          <Svg width={width} height={height}>
            {rings.map(share => (
              <Polygon
                key={share}
                points={outline(axes.map(() => share))}
                fill="none"
                stroke={Colors.DivideBorderColor}
              />
            ))}
            {axes.map(({ label }, axis) => {
              const end = pointOn(axis, 1);
              return (
                <Line
                  key={label}
                  x1={centre.x}
                  y1={centre.y}
                  x2={end.x}
                  y2={end.y}
                  stroke="#CFCFCF"
                  strokeWidth={0.5}
                />
              );
            })}
            {series.map(({ color, values }) => (
              <Polygon
                key={color}
                points={outline(values.map((value, axis) => value / (axes[axis].max || 1)))}
                fill={color}
                fillOpacity={0.1}
                stroke={color}
                strokeLinejoin="round"
              />
            ))}
          </Svg>
          {axes.map(({ label, max }, axis) => (
            <Fragment key={label}>
              <AxisLabel at={pointOn(axis, 1, 8)} centre={centre}>
                {label}
              </AxisLabel>
              {ticks.map(share => {
                const { x, y } = pointOn(axis, share);
                return (
                  <Text key={share} style={[styles.tick, { top: y - 6, right: width - x + 3 }]}>
                    {Math.round(max * share * 10) / 10}
                  </Text>
                );
              })}
            </Fragment>
          ))}
        </>
      )}
    </View>
  );
}

type Point = { x: number; y: number };
type AxisLabelProps = { at: Point; centre: Point; children: string };

/** Label above, below or beside the outer end of an axis. */
function AxisLabel({ at, centre, children }: AxisLabelProps) {
  const side = Math.abs(at.x - centre.x) < 1 ? 'middle' : at.x < centre.x ? 'left' : 'right';
  const { before, textAlign } = alignments[side];
  const translateY = side !== 'middle' ? '-50%' : at.y < centre.y ? '-100%' : '0%';

  return (
    <Text
      style={[styles.label, { left: at.x - LABEL_WIDTH * before, top: at.y, textAlign, transform: [{ translateY }] }]}
    >
      {children}
    </Text>
  );
}

/** Wide enough for four Chinese characters followed by the maximum score. */
const LABEL_WIDTH = 80;
/** `before` is the part of the label's width that lies to the left of the axis end. */
const alignments = {
  left: { before: 1, textAlign: 'right' },
  middle: { before: 0.5, textAlign: 'center' },
  right: { before: 0, textAlign: 'left' },
} as const;

const rings = [0.2, 0.4, 0.6, 0.8, 1];
/** Scale values on each axis. Leaves out the maximum, because the axis label already contains it. */
const ticks = rings.slice(0, -1);

const styles = StyleSheet.create({
  label: { position: 'absolute', width: LABEL_WIDTH, fontSize: 11, lineHeight: 14, color: Colors.SecondaryFontColor },
  tick: { position: 'absolute', fontSize: 9, color: Colors.PlaceholderTextColor },
});
