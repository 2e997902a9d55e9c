/*
 * Draws a card from two nested views: the outer one casts the shadow, the inner one has the white
 * background and holds the children.
 */
import { type StyleProp, StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';
import { Colors } from './colors';

export type ShadowDefaultProps = ViewProps & {
  startColor?: string;
  /** Horizontal and vertical offset of the shadow. */
  offset?: [number, number];
  /**
   * Blur radius of the shadow.
   */
  distance?: number;
  /**
   * Applies to the inner view, while `style` applies to the outer one.
   */
  contentContainerStyle?: StyleProp<ViewStyle>;
};

/** White card with a light shadow. */
export function ShadowDefault({
  startColor = 'rgba(0, 0, 0, 0.04)',
  offset: [offsetX, offsetY] = [0, 1],
  distance = 8,
  style,
  contentContainerStyle,
  children,
  ...props
}: ShadowDefaultProps) {
  // Placed before `style` below, so a `boxShadow` passed there replaces this one.
  const boxShadow = [{ offsetX, offsetY, blurRadius: distance, color: startColor }];
  return (
    <View {...props} style={[styles.corners, { boxShadow }, style]}>
      <View style={[styles.corners, styles.content, contentContainerStyle]}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  corners: { borderRadius: 4 },
  content: { flexGrow: 1, width: '100%', backgroundColor: Colors.White },
});
