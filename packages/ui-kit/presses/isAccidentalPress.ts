import type { GestureResponderEvent } from 'react-native';

type Button = { mountedAt: number };
type Press = { x: number; y: number; time: number; button: Button; action?: string };

/** Clicks in a browser have `timeStamp` and `detail`, the number of clicks. Touches on a phone have `timestamp`. */
type PressEvent = { pageX?: number; pageY: number; timestamp?: number; timeStamp?: number; detail?: number };

/** Two taps that are closer than this, in points, count as taps on the same spot. */
const SAME_SPOT = 25;

let lastAccepted: Press | undefined;
let lastIgnoredAt = Number.NEGATIVE_INFINITY;
/** Whether something has covered the last pressed button since it was pressed. */
let isCovered = false;

const isNear = (press: Press, x: number, y: number) => Math.hypot(x - press.x, y - press.y) < SAME_SPOT;

/**
 * Whether a tap on this button was probably meant for another one that was at the same spot before. Times are in
 * milliseconds.
 */
export function isAccidentalPress(event: GestureResponderEvent | undefined, button: Button, action?: string) {
  const { pageX: x, pageY: y, timestamp, timeStamp, detail } = (event?.nativeEvent ?? {}) as PressEvent;
  // Presses by keyboard or screen reader have no position, or in a browser a click count of 0.
  if (x === undefined || detail === 0) return false;

  // `timestamp` of a phone's touches can't be compared with `performance.now()`, only with other touches.
  const now = timeStamp ?? performance.now();
  const time = timestamp ?? now;
  const last = lastAccepted;
  if (last && (last.button !== button || isCovered) && isNear(last, x, y)) {
    const sincePress = time - last.time;
    const isSameAction = action !== undefined && action === last.action;
    const isTooEarly = isSameAction
      ? sincePress < 300
      : sincePress < 700 || now - button.mountedAt < 300 || time - lastIgnoredAt < 600;
    if (isTooEarly) {
      lastIgnoredAt = time;
      return true;
    }
  }
  lastAccepted = { x, y, time, button, action };
  isCovered = false;
  return false;
}

/**
 * Pass as `onStartShouldSetResponder` to a screen or panel. It is called for taps that hit no button there, for example
 * while the buttons are loading or sliding in. Such a tap counts as ignored, so that the next one doesn't press a
 * button that has just appeared.
 */
export function markTapAsAccidental({ nativeEvent: { pageX, pageY, timestamp } }: GestureResponderEvent) {
  if (lastAccepted && isNear(lastAccepted, pageX, pageY)) lastIgnoredAt = timestamp;
  return false;
}

/**
 * Call when a screen, dialog or panel opens. On a phone, the second tap of a double tap may still reach the button that
 * has opened it, and would open it twice.
 */
export function markLastButtonAsCovered() {
  isCovered = true;
}
