/*
 * Draws the overlay's children over a backdrop inside one frame, and gives that frame a single
 * opacity value for the fade-in. A press on the backdrop calls the same `onCloseRequest` that the
 * frame receives.
 */
import { useNativeDriver } from '@pelloq/platform/system';
import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { Backdrop } from './Backdrop';
import { OverlayFrame, type OverlayFrameProps } from './OverlayFrame';

export type OverlayViewProps = OverlayFrameProps & {
  /** Whether the overlay fades in. */
  animated?: boolean;
  overlayOpacity?: number;
};

/** Full-screen overlay with a dark backdrop. Use `style` to position the content. */
export function OverlayView({ animated = false, overlayOpacity = 0.4, children, ...frame }: OverlayViewProps) {
  const opacity = useFadeIn(animated);

  return (
    <OverlayFrame {...frame} opacity={opacity}>
      <Backdrop color="#000" opacity={overlayOpacity} onPress={frame.onCloseRequest} />
      {children}
    </OverlayFrame>
  );
}

function useFadeIn(animated: boolean) {
  // Created once and kept across renders. Without animation it starts at 1, so the first render is
  // already fully visible and the effect below does nothing.
  const [opacity] = useState(() => new Animated.Value(animated ? 0 : 1));
  useEffect(() => {
    if (!animated) return;
    const fade = Animated.timing(opacity, { toValue: 1, duration: 150, useNativeDriver });
    fade.start();
    return () => fade.stop();
  }, [animated, opacity]);
  return opacity;
}
