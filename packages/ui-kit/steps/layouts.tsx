/*
 * Arranges the icons and contents that `Steps` has prepared, and draws the connecting lines
 * between the icons. The horizontal layout puts one row of line segments behind a row of icons,
 * with the contents in a second row. The vertical layout builds one row per step, and each row
 * draws the line down to the next. Both color a line by comparing its position with `current`, and
 * both leave the drawing to `Line`.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { DotLine } from '../dot-line';

type LayoutProps = {
  stages: { icon: ReactNode; content: ReactNode }[];
  /**
   * Not limited to the existing stages: a value past the last one colors all lines as reached, a
   * negative one none.
   */
  current: number;
  isDashed: boolean;
  colors: { primaryColor: string; inactiveColor: string };
  style: StyleProp<ViewStyle>;
};

export function HorizontalSteps({ stages, current, isDashed, colors, style }: LayoutProps) {
  // Each step has two line segments that meet behind its icon. The first and the last segment of the row are invisible.
  const lastSegment = 2 * stages.length - 1;
  // Segments and steps share the width equally, so a segment is half as wide as a step and its
  // ends fall on the middle of an icon. A single step gets two invisible segments, and an empty
  // list gets none.
  const segmentColors = Array.from({ length: 2 * stages.length }, (_, index) => {
    if (index === 0 || index === lastSegment) return 'transparent';
    // Segment `2 * current` is the one that leads up to the current icon. With three steps and
    // `current` 1, segments 1 and 2 are primary, 3 and 4 inactive, and 0 and 5 transparent.
    return index <= 2 * current ? colors.primaryColor : colors.inactiveColor;
  });

  return (
    <View style={style}>
      <View style={styles.row}>
        <View style={[styles.row, styles.lineAcross]}>
          {segmentColors.map((color, index) => (
            <View key={index} style={styles.cell}>
              <Line direction="row" isDashed={isDashed} color={color} />
            </View>
          ))}
        </View>
        {stages.map(({ icon }, index) => (
          <View key={index} style={[styles.cell, styles.centred]}>
            {icon}
          </View>
        ))}
      </View>
      <View style={styles.row}>
        {stages.map(({ content }, index) => (
          <View key={index} style={styles.cell}>
            {content}
          </View>
        ))}
      </View>
    </View>
  );
}

export function VerticalSteps({ stages, current, isDashed, colors, style }: LayoutProps) {
  return (
    <View style={style}>
      {stages.map(({ icon, content }, index) => {
        // The last step has no line and no margin below it. For the others the margin belongs to
        // the content, not to the row, so the icon column stretches over the gap and its line
        // reaches the next icon.
        const isLast = index === stages.length - 1;
        return (
          <View key={index} style={styles.row}>
            <View>
              {!isLast && (
                <View style={styles.lineDown}>
                  <Line
                    direction="column"
                    isDashed={isDashed}
                    color={index < current ? colors.primaryColor : colors.inactiveColor}
                  />
                </View>
              )}
              {icon}
            </View>
            <View style={[styles.beside, !isLast && styles.apart]}>{content}</View>
          </View>
        );
      })}
    </View>
  );
}

/**
 * The solid variant has a thickness of 1 and takes its length from the surrounding view, so it
 * needs a parent with a definite extent in `direction`.
 */
function Line({ direction, isDashed, color }: { direction: 'row' | 'column'; isDashed: boolean; color: string }) {
  if (isDashed) return <DotLine flexDirection={direction} color={color} />;
  return <View style={[direction === 'row' ? styles.solidAcross : styles.solidDown, { backgroundColor: color }]} />;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  cell: { flex: 1 },
  centred: { alignItems: 'center', justifyContent: 'center' },
  lineAcross: { position: 'absolute', inset: 0, alignItems: 'center' },
  lineDown: { position: 'absolute', inset: 0, alignItems: 'center' },
  solidAcross: { height: 1 },
  solidDown: { flex: 1, width: 1 },
  beside: { flex: 1, marginLeft: 15 },
  apart: { marginBottom: 20 },
});
