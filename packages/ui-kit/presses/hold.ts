import { useLayoutEffect, useRef } from 'react';
import { setHeld, setHeldPlace } from './guard';
import { isNear, isOnWayBack, lastPress, type Press } from './place';

/** Within this time come a second tap, and a tap that was aimed before the eye saw what has changed. */
export const MOMENT = 300;

let release: ReturnType<typeof setTimeout> | undefined;

/**
 * For when something else has come under the finger: a window has opened or closed, a screen has come or gone, a row has
 * moved up. For a moment nothing takes a press, as it was meant for what lay there before; scrolling goes on.
 */
export function holdPresses() {
  clearTimeout(release);
  setHeld(true);
  release = setTimeout(() => setHeld(false), MOMENT);
}

/** Holds presses when something else has taken the place of what is shown, such as the next level of a tree. */
export function useHeldChanges(shown: unknown) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: names what lies under the finger
  useLayoutEffect(holdPresses, [shown]);
}

/** What comes over the screen has slid in after 300 ms, and can be read in the rest of this time. */
export const UNTIL_READ = 700;

/** Whoever taps there meanwhile hasn't looked, and is given more time. */
const UNTIL_CALM = 1000;

let unread: Press | undefined;

/**
 * Where the last press was made, nothing takes another one until the user can have read what has come, and taps no more.
 * Elsewhere he may answer sooner. Gives what ends this before its time.
 */
function holdLastPlace() {
  const place = { ...lastPress() };
  const begin = Date.now();
  unread = place;
  setHeldPlace(place);

  function end() {
    if (unread !== place) return;
    unread = undefined;
    setHeldPlace();
  }
  function endAfterTaps() {
    const press = lastPress();
    const isHasty = press.at > begin && isNear(press, place);
    const rest = isHasty ? Math.max(begin + UNTIL_CALM, press.at + MOMENT) - Date.now() : 0;
    if (rest > 0) setTimeout(endAfterTaps, rest);
    else end();
  }
  setTimeout(endAfterTaps, UNTIL_READ);
  return end;
}

/** A press that takes something away has done so within this time. Later it is scrolled out of sight, or left. */
const EFFECT = 1000;

/** For when a press has led to another screen, or back to what lay behind: a slower second tap was meant for neither. */
function holdAfterPress() {
  holdPresses();
  if (lastPress().at > Date.now() - EFFECT) holdLastPlace();
}

/** Holds presses when another page has come, or its buttons after it; those on the way back for a moment only. */
export function useHeldPage(page?: unknown) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: names what lies under the finger
  useLayoutEffect(() => (isOnWayBack(lastPress()) ? holdPresses : holdAfterPress)(), [page]);
}

/** When something was taken away that had closed before, and held presses as it did. */
let clearedAt = Number.NEGATIVE_INFINITY;

/** Holds presses when something comes over the screen, and when it begins to leave. */
export function useHeldPresses(isOpen = true) {
  useLayoutEffect(() => {
    if (!isOpen) {
      return () => {
        clearedAt = Date.now();
      };
    }
    holdPresses();
    const freePlace = holdLastPlace();
    return () => {
      freePlace();
      holdAfterPress();
    };
  }, [isOpen]);
}

/**
 * For what can be pressed: gives its `onPress`. When it goes away with that press, presses are held for what moves up. The
 * buttons of a window that has closed don't count: React tells the window first.
 */
export function useHeldRemoval<Args extends unknown[]>(onPress: ((...args: Args) => unknown) | null | undefined) {
  const pressedAt = useRef(Number.NEGATIVE_INFINITY);
  useLayoutEffect(
    () => () => {
      if (pressedAt.current > Math.max(clearedAt, Date.now() - EFFECT)) holdPresses();
    },
    [],
  );

  return (...args: Args) => {
    pressedAt.current = Date.now();
    onPress?.(...args);
  };
}
