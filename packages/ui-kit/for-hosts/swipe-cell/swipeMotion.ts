import { useNativeDriver } from '@pelloq/platform/system';
import { Animated, Easing, PanResponder, type PanResponderGestureState } from 'react-native';

export type SwipeSide = 'left' | 'right';

/** Where the row stands: closed, in motion, or open with the buttons of one side in sight. */
export type SwipeState = 'closed' | 'moving' | SwipeSide;

/** How far a released row runs on, as the time in milliseconds at its last speed. */
const momentum = 150;

/** Moves a row sideways by finger, by mouse and by command. It outlives the drawings of its row. */
export function createSwipeMotion(onStateChange: (state: SwipeState) => void) {
  const position = new Animated.Value(0);
  /** Widths of the buttons on either side. */
  let reach = { left: 0, right: 0 };
  let rest = 0;
  let current = 0;

  function moveTo(side?: SwipeSide) {
    rest = side === 'left' ? reach.left : side === 'right' ? -reach.right : 0;
    onStateChange('moving');
    Animated.timing(position, {
      toValue: rest,
      duration: 200,
      easing: Easing.out(Easing.cubic),
      useNativeDriver,
    }).start(({ finished }) => finished && onStateChange(side ?? 'closed'));
  }

  function isSwipe({ dx, dy }: PanResponderGestureState) {
    const canMove = rest !== 0 || (dx > 0 ? reach.left : reach.right) > 0;
    return canMove && Math.abs(dx) > 6 && Math.abs(dx) > 1.5 * Math.abs(dy);
  }

  function follow({ dx }: PanResponderGestureState) {
    // An open row closes first: one swipe never shows both sides.
    const furthestRight = rest < 0 ? 0 : reach.left;
    const furthestLeft = rest > 0 ? 0 : -reach.right;
    current = Math.max(furthestLeft, Math.min(rest + dx, furthestRight));
    position.setValue(current);
  }

  function release({ vx }: PanResponderGestureState) {
    const aim = current + vx * momentum;
    if (current > 0 && aim > reach.left / 2) moveTo('left');
    else if (current < 0 && aim < -reach.right / 2) moveTo('right');
    else moveTo();
  }

  const { panHandlers } = PanResponder.create({
    onMoveShouldSetPanResponder: (_, gesture) => isSwipe(gesture),
    onPanResponderGrant: () => {
      current = rest;
      onStateChange('moving');
    },
    onPanResponderMove: (_, gesture) => follow(gesture),
    onPanResponderRelease: (_, gesture) => release(gesture),
    onPanResponderTerminate: (_, gesture) => release(gesture),
    // The list around the row would like to scroll.
    onPanResponderTerminationRequest: () => false,
  });

  return {
    position,
    panHandlers,
    moveTo,
    setReach(left: number, right: number) {
      reach = { left, right };
    },
  };
}
