import type { GestureResponderEvent } from 'react-native';
import { isNear, notePress, type Press } from './place';

let isHeld = false;
let heldPlace: Press | undefined;

export function setHeld(held: boolean) {
  isHeld = held;
}

export function setHeldPlace(place?: Press) {
  heldPlace = place;
}

/**
 * For the views that hold all others: they are asked first who takes a touch, and see to it that nobody does. Were they to
 * take it themselves, iOS would let nothing in them scroll.
 */
export const guardProps = {
  onStartShouldSetResponderCapture(event: GestureResponderEvent) {
    const press = notePress(event.nativeEvent.pageX, event.nativeEvent.pageY);
    if (isHeld || isNear(press, heldPlace)) event.stopPropagation();
    return false;
  },
};

/** For a view that lies over what takes no presses. */
export const coverProps = { collapsable: false };
