import { useNativeDriver } from '@pelloq/platform/system';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Animated, Easing } from 'react-native';

export type ModalPhase = 'closed' | 'opening' | 'open' | 'closing';

/** Creates an animation of a panel's progress to 1 (open) or 0 (hidden). */
export type ModalAnimationFactory = (progress: Animated.Value, toValue: 0 | 1) => Animated.CompositeAnimation;

export type ModalAnimationOptions = {
  visible: boolean;
  motion: ModalAnimationFactory;
  openListener?: () => void;
  closeListener?: () => void;
};

/** Creates a linear animation with separate durations for opening and closing, in milliseconds. */
export function createLinearAnimationFactory(openTime: number, closeTime = openTime): ModalAnimationFactory {
  return (progress, toValue) =>
    Animated.timing(progress, {
      toValue,
      duration: toValue === 1 ? openTime : closeTime,
      easing: Easing.linear,
      useNativeDriver,
    });
}

export const createSpringAnimation: ModalAnimationFactory = (progress, toValue) =>
  Animated.spring(progress, {
    toValue,
    friction: 9,
    overshootClamping: true,
    // Ends the animation a little early. The last one or two pixels aren't noticeable, but would take as long as the
    // rest.
    restDisplacementThreshold: 0.005,
    restSpeedThreshold: 0.1,
    useNativeDriver,
  });

/**
 * Animates a panel whenever `visible` changes. A panel that is visible on mount isn't animated. A change during an
 * animation takes effect after its end.
 */
export function useModalAnimation({ visible, motion, openListener, closeListener }: ModalAnimationOptions) {
  const [phase, setPhase] = useState<ModalPhase>(visible ? 'open' : 'closed');
  const [progress] = useState(() => new Animated.Value(visible ? 1 : 0));
  const hasMoved = useRef(false);

  const startMotion = useEffectEvent((toValue: 0 | 1, onEnd: () => void) => {
    const animation = motion(progress, toValue);
    animation.start(({ finished }) => finished && onEnd());
    return () => animation.stop();
  });
  const reportRest = useEffectEvent(() => {
    if (hasMoved.current) (phase === 'open' ? openListener : closeListener)?.();
  });

  useEffect(() => {
    if (phase === 'open' || phase === 'closed') {
      reportRest();
      return;
    }
    hasMoved.current = true;
    const opens = phase === 'opening';
    return startMotion(opens ? 1 : 0, () => setPhase(opens ? 'open' : 'closed'));
  }, [phase]);

  useEffect(() => {
    if (phase === 'open' && !visible) setPhase('closing');
    if (phase === 'closed' && visible) setPhase('opening');
  }, [phase, visible]);

  return { phase, progress };
}
