import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useComponentColors } from './theme';

export type DotLineProps = {
  color?: string;
  /** Color between the dashes. */
  backgroundColor?: string;
  /** Thickness of the line. */
  dashedWidth?: number;
  /** "row" renders a horizontal line, "column" a vertical one. */
  flexDirection?: 'row' | 'column';
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

/** Dashed line that spans the width or height of its parent. */
export function DotLine({
  dashedWidth = 2 * StyleSheet.hairlineWidth,
  flexDirection = 'row',
  style,
  testID,
  ...ownColors
}: DotLineProps) {
  const { color, backgroundColor } = useComponentColors('DotLine', ownColors);
  const [line, frame] = flexDirection === 'row' ? rowStyles(dashedWidth) : columnStyles(dashedWidth);

  return (
    <View testID={testID} style={[styles.line, { backgroundColor }, line, style]}>
      <View style={[styles.frame, { borderWidth: dashedWidth, borderColor: color }, frame]} />
    </View>
  );
}

// iOS and Android dash a border only if all four sides have the same style. So a box with four dashed sides is clipped
// to show only one of them.
const rowStyles = (width: number): ViewStyle[] => [
  { width: '100%', height: width },
  { top: 0, left: -width, right: -width, height: 3 * width },
];

const columnStyles = (width: number): ViewStyle[] => [
  { width, height: '100%' },
  { left: 0, top: -width, bottom: -width, width: 3 * width },
];

const styles = StyleSheet.create({
  line: { overflow: 'hidden' },
  frame: { position: 'absolute', borderStyle: 'dashed' },
});
