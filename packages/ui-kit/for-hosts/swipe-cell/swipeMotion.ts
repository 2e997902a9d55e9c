import { useNativeDriver } from '@pelloq/platform/system';
import { Animated, Easing, PanResponder, type PanResponderGestureState } from 'react-native';

export type SwipeSide = 'left' | 'right';

/** Row state: closed, moving, or open with the buttons on one side visible. */
export type SwipeState = 'closed' | 'moving' | SwipeSide;

/**
 * Milliseconds for which a released row is assumed to continue at its last speed. The resulting position decides
 * whether the row opens.
 */
const momentum = 150;

/**
 * Creates the swipe animation of a row, driven by touch, mouse or `moveTo`. Create it once per row, not on every
 * render.
 */
export function createSwipeMotion(onStateChange: (state: SwipeState) => void) {
  const position = new Animated.Value(0);
  /** Total widths of the buttons on both sides. */
  let buttonWidths = { left: 0, right: 0 };
  let rest = 0;
  let current = 0;

  function moveTo(side?: SwipeSide) {
    rest = side === 'left' ? buttonWidths.left : side === 'right' ? -buttonWidths.right : 0;
    onStateChange('moving');
    Animated.timing(position, {
      toValue: rest,
      duration: 200,
      easing: Easing.out(Easing.cubic),
      useNativeDriver,
    }).start(({ finished }) => finished && onStateChange(side ?? 'closed'));
  }

  function isSwipe({ dx, dy }: PanResponderGestureState) {
    const canMove = rest !== 0 || (dx > 0 ? buttonWidths.left : buttonWidths.right) > 0;
    return canMove && Math.abs(dx) > 6 && Math.abs(dx) > 1.5 * Math.abs(dy);
  }

  function drag({ dx }: PanResponderGestureState) {
    // An open row has to close first, so one swipe never reveals both sides.
    const furthestRight = rest < 0 ? 0 : buttonWidths.left;
    const furthestLeft = rest > 0 ? 0 : -buttonWidths.right;
    current = Math.max(furthestLeft, Math.min(rest + dx, furthestRight));
    position.setValue(current);
  }

  function release({ vx }: PanResponderGestureState) {
    const target = current + vx * momentum;
    if (current > 0 && target > buttonWidths.left / 2) moveTo('left');
    else if (current < 0 && target < -buttonWidths.right / 2) moveTo('right');
    else moveTo();
  }

  const { panHandlers } = PanResponder.create({
    onMoveShouldSetPanResponder: (_, gesture) => isSwipe(gesture),
    onPanResponderGrant: () => {
      current = rest;
      onStateChange('moving');
    },
    onPanResponderMove: (_, gesture) => drag(gesture),
    onPanResponderRelease: (_, gesture) => release(gesture),
    onPanResponderTerminate: (_, gesture) => release(gesture),
    // Prevents the surrounding list from taking over the gesture.
    onPanResponderTerminationRequest: () => false,
  });

  return {
    position,
    panHandlers,
    moveTo,
    setButtonWidths(left: number, right: number) {
      buttonWidths = { left, right };
    },
  };
}
