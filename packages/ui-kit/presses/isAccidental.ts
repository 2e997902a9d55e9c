import type { GestureResponderEvent } from 'react-native';

type Button = { mountedAt: number };
type Press = { x: number; y: number; time: number; button: Button; action?: string };

/** A browser's click has `timeStamp` and `detail`, a phone's touch has `timestamp`. */
type PressEvent = { pageX?: number; pageY: number; timestamp?: number; timeStamp?: number; detail?: number };

/** Distance in points between two taps that are aimed at the same spot. */
const SAME_SPOT = 25;

let lastAccepted: Press | undefined;
let lastIgnoredAt = Number.NEGATIVE_INFINITY;

/** Whether the tap was aimed at the button pressed before at the same spot. Times are in milliseconds. */
export function isAccidental(event: GestureResponderEvent | undefined, button: Button, action?: string) {
  const { pageX: x, pageY: y, timestamp, timeStamp, detail } = (event?.nativeEvent ?? {}) as PressEvent;
  // Keyboards and screen readers press without a position, or in a browser without a click count.
  if (x === undefined || detail === 0) return false;

  // A phone's touches have their own clock, which can't be compared with `performance.now()`.
  const now = timeStamp ?? performance.now();
  const time = timestamp ?? now;
  const last = lastAccepted;
  if (last && last.button !== button && Math.hypot(x - last.x, y - last.y) < SAME_SPOT) {
    const sincePress = time - last.time;
    const isSameAction = action !== undefined && action === last.action;
    const isTooEarly = isSameAction
      ? sincePress < 300
      : sincePress < 700 || now - button.mountedAt < 300 || time - lastIgnoredAt < 450;
    if (isTooEarly) {
      lastIgnoredAt = time;
      return true;
    }
  }
  lastAccepted = { x, y, time, button, action };
  return false;
}
