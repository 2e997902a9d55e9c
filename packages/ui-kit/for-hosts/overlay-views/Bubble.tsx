/*
 * Places a bubble from the target's rectangle, the window size and the bubble's own size. That
 * size is unknown on the first render, so the bubble is laid out with opacity 0 until onLayout
 * stores it and the next render can place it. `placement` picks the axis on which the bubble
 * stands clear of the target; on the other axis it is centered and then kept within the screen
 * margin.
 */
import { type ReactNode, useState } from 'react';
import { type LayoutRectangle, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { Palette } from '../../theme';

export type Placement = 'top' | 'bottom' | 'left' | 'right';

export type BubbleProps = {
  /** Position and size of the element that the bubble points at. */
  target: LayoutRectangle;
  /**
   * Side of the target on which the bubble stands. The arrow sits on the bubble's opposite edge.
   */
  placement?: Placement;
  /** Distance between the target and the arrow. */
  offset?: number;
  children?: ReactNode;
};

/**
 * Side of the rotated square that forms the arrow. The square is centered on the bubble's edge, so
 * half of this value appears in each arrow calculation.
 */
const arrowSize = 12;
const screenMargin = 8;

/** White bubble with an arrow that points at its target. The bubble always stays inside the screen. */
export function Bubble({ target, placement = 'bottom', offset = 0, children }: BubbleProps) {
  const screen = useWindowDimensions();
  const [size, setSize] = useState<LayoutRectangle>();

  const isVertical = placement === 'top' || placement === 'bottom';
  const gap = offset + arrowSize / 2;
  const { width, height } = size ?? { width: 0, height: 0 };
  const centerX = target.x + target.width / 2;
  const centerY = target.y + target.height / 2;
  // Target center 365, bubble width 120 and screen width 390 ask for 305, but the margin allows
  // only 262. The arrow then moves to 365 - 262 - 6 = 97 inside the bubble and still points at the
  // center.
  const left = isVertical
    ? keepOnScreen(centerX - width / 2, screen.width - width)
    : target.x + (placement === 'left' ? -width - gap : target.width + gap);
  const top = isVertical
    ? target.y + (placement === 'top' ? -height - gap : target.height + gap)
    : keepOnScreen(centerY - height / 2, screen.height - height);

  return (
    <View
      style={[styles.bubble, { left, top }, !size && styles.unmeasured]}
      onLayout={event => setSize(event.nativeEvent.layout)}
    >
      <View
        style={[
          styles.arrow,
          arrowSides[placement],
          isVertical ? { left: centerX - left - arrowSize / 2 } : { top: centerY - top - arrowSize / 2 },
        ]}
      />
      {children}
    </View>
  );
}

/**
 * `end` is the largest start at which the bubble still fits. If it is too large to fit, the margin
 * at the start wins.
 */
const keepOnScreen = (start: number, end: number) => Math.max(screenMargin, Math.min(start, end - screenMargin));

/** Position of the arrow on the bubble's edge. */
const arrowSides: Record<Placement, ViewStyle> = {
  top: { bottom: -arrowSize / 2 },
  bottom: { top: -arrowSize / 2 },
  left: { right: -arrowSize / 2 },
  right: { left: -arrowSize / 2 },
};

const styles = StyleSheet.create({
  bubble: {
    position: 'absolute',
    backgroundColor: Palette.Theme.White,
    borderRadius: 4,
    boxShadow: '0 4px 16px rgba(4, 4, 15, 0.16)',
  },
  unmeasured: { opacity: 0 },
  arrow: {
    position: 'absolute',
    width: arrowSize,
    height: arrowSize,
    backgroundColor: Palette.Theme.White,
    transform: [{ rotate: '45deg' }],
  },
});
