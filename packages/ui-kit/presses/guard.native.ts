import type { GestureResponderEvent } from 'react-native';

let isHeld = false;

export function setHeld(held: boolean) {
  isHeld = held;
}

/**
 * For the views that hold all others: they are asked first who takes a touch, and see to it that nobody does. Were they to
 * take it themselves, iOS would let nothing in them scroll.
 */
export const guardProps = {
  onStartShouldSetResponderCapture(event: GestureResponderEvent) {
    if (isHeld) event.stopPropagation();
    return false;
  },
};

/** For a view that lies over what takes no presses. */
export const coverProps = { collapsable: false };
