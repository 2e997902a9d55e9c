/*
 * Slides a panel in from its side while the backdrop fades in. Both movements are interpolated
 * from the one `progress` value, which the caller owns and animates, so they stay in step and no
 * animation is started here.
 */
import { Animated, type StyleProp, StyleSheet, type ViewProps, type ViewStyle } from 'react-native';
import { markTapAsAccidental } from '../presses';
import { SafeAreaHandledContext } from '../scroll-view';
import { Backdrop, type BackdropProps } from './Backdrop';

export type Side = 'top' | 'bottom' | 'left' | 'right';

export type SheetProps = Pick<ViewProps, 'onLayout' | 'testID' | 'children'> & {
  side: Side;
  /** Animation progress from 0 (hidden) to 1 (open). */
  progress: Animated.Value;
  /** Distance in points by which the panel slides. */
  distance: number;
  /**
   * The opacity is the one reached at progress 1. With 0.4, the backdrop is at 0.2 halfway.
   */
  backdrop: Omit<BackdropProps, 'opacity'> & { opacity: number };
  /**
   * Merged over the position styles of the side, but a `transform` in it is replaced by that of
   * the slide.
   */
  style?: StyleProp<ViewStyle>;
};

/** Panel at one side of the window, with a backdrop. Both are animated by `progress`. */
export function Sheet({ side, progress, distance, backdrop, style, ...panel }: SheetProps) {
  // Top and left panels start at a negative offset. With a distance of 300, a left panel is at
  // -300 when hidden, at -150 halfway and at 0 when open.
  const start = side === 'top' || side === 'left' ? -distance : distance;
  const offset = progress.interpolate({ inputRange: [0, 1], outputRange: [start, 0] });

  return (
    <>
      <Backdrop
        {...backdrop}
        opacity={progress.interpolate({ inputRange: [0, 1], outputRange: [0, backdrop.opacity] })}
      />
      <SafeAreaHandledContext value>
        <Animated.View
          {...panel}
          onStartShouldSetResponder={markTapAsAccidental}
          style={[
            styles[side],
            style,
            { transform: [isTopOrBottom(side) ? { translateY: offset } : { translateX: offset }] },
          ]}
        />
      </SafeAreaHandledContext>
    </>
  );
}

export function isTopOrBottom(side: Side) {
  return side === 'top' || side === 'bottom';
}

const styles = StyleSheet.create({
  top: { position: 'absolute', top: 0, left: 0, right: 0, maxHeight: '100%' },
  bottom: { position: 'absolute', bottom: 0, left: 0, right: 0, maxHeight: '100%' },
  left: { position: 'absolute', top: 0, bottom: 0, left: 0, maxWidth: '100%' },
  right: { position: 'absolute', top: 0, bottom: 0, right: 0, maxWidth: '100%' },
});
