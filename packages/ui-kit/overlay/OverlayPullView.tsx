/*
 * Slides a panel in from one side, with a single `progress` value for the panel and, if wanted,
 * the app behind it. The first render is transparent and only serves to measure the panel, whose
 * layout then starts the opening. Hiding the overlay sets `leaving`, which runs the motion back,
 * and the overlay is removed once that has ended.
 */
import { useEffect, useState } from 'react';
import { type Animated, type LayoutRectangle, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { OverlayFrame } from './OverlayFrame';
import { useOverlayExitAnimation } from './OverlayHost';
import type { OverlayViewProps } from './OverlayView';
import { isTopOrBottom, Sheet, type Side } from './Sheet';
import { applyRootTransform, type RootTransform } from './store';
import { themes } from './theme';
import { createLinearAnimationFactory, createSpringAnimation, useModalAnimation } from './useModalAnimation';

export type OverlayPullViewProps = OverlayViewProps & {
  side?: Side;
  /** Transform of the app behind the panel while the panel is open. */
  rootTransform?: 'none' | 'translate' | 'scale' | Exclude<ViewStyle['transform'], string>;
  containerStyle?: StyleProp<ViewStyle>;
};

/** Overlay with a panel that slides in from one side, and out again when the overlay is hidden. */
export function OverlayPullView({
  side = 'bottom',
  animated = true,
  rootTransform = 'none',
  containerStyle,
  children,
  overlayOpacity = 0.4,
  ...frame
}: OverlayPullViewProps) {
  const [panel, setPanel] = useState<LayoutRectangle>();
  // An overlay hidden before its first layout has nothing to slide out, so it doesn't ask to stay
  // mounted.
  const { leaving, remove } = useOverlayExitAnimation(animated && panel !== undefined);
  const { progress } = useModalAnimation({
    visible: panel !== undefined && !leaving,
    motion: animated ? createSpringAnimation : createLinearAnimationFactory(0),
    closeListener: remove,
  });

  // The returned function is the effect's cleanup, so the transform lasts through the exit motion.
  // An array passed as `rootTransform` should be a constant, since a new one reruns the effect.
  useEffect(() => {
    if (!panel || rootTransform === 'none') return;
    return applyRootTransform(rootTransformFor(rootTransform, side, panel, progress));
  }, [panel, rootTransform, side, progress]);

  // `unmeasured` comes last, so `containerStyle` can't reveal the panel early. While leaving, the
  // backdrop has no `onPress` and can't request closing again.
  return (
    <OverlayFrame {...frame} leaving={leaving}>
      <Sheet
        side={side}
        progress={progress}
        distance={panel ? panel[isTopOrBottom(side) ? 'height' : 'width'] : 0}
        backdrop={{ color: '#000', opacity: overlayOpacity, onPress: leaving ? undefined : frame.onCloseRequest }}
        style={[styles.panel, containerStyle, !panel && styles.unmeasured]}
        onLayout={event => setPanel(event.nativeEvent.layout)}
      >
        {children}
      </Sheet>
    </OverlayFrame>
  );
}

function rootTransformFor(
  kind: Exclude<OverlayPullViewProps['rootTransform'], 'none' | undefined>,
  side: Side,
  panel: LayoutRectangle,
  progress: Animated.Value,
): RootTransform {
  // A custom transform isn't tied to `progress`, so it applies in full at once.
  if (typeof kind === 'object') return kind;

  const follow = (end: number, start = 0) => progress.interpolate({ inputRange: [0, 1], outputRange: [start, end] });
  if (kind === 'scale') return [{ scale: follow(themes.default.overlayRootScale, 1) }];

  // The app moves the same way as the panel: a bottom panel 300 high gives -150 at progress 0.5
  // and -300 at the end.
  const direction = side === 'top' || side === 'left' ? 1 : -1;
  return isTopOrBottom(side)
    ? [{ translateY: follow(direction * panel.height) }]
    : [{ translateX: follow(direction * panel.width) }];
}

const styles = StyleSheet.create({
  panel: { backgroundColor: themes.default.defaultColor },
  unmeasured: { opacity: 0 },
});
