/*
 * Feeds taps at chosen times to the filter for accidental presses and checks which ones it
 * accepts. The filter keeps its last accepted and last ignored tap in module variables, so the
 * cases share them, and each moves `start` on by 100 seconds to be free of the one before. The
 * table imitates clicks in a browser, with `timeStamp`; the two tests after it imitate touches on
 * a phone, with `timestamp`.
 */
import type { GestureResponderEvent } from 'react-native';
import { isAccidentalPress, markLastButtonAsCovered, markTapAsAccidental } from './isAccidentalPress';

/**
 * `at` and `mountedAt` are milliseconds counted from `start`, and `on` names the button.
 */
type Tap = { at: number; on: string; x?: number; action?: string; mountedAt?: number; keyboard?: boolean };

/** Taps of the previous case are long past. */
let start = 0;

// In the case with the pause, the tap at 800 comes over 700 ms after the accepted one, but only
// 400 after an ignored one, so it is ignored too. The tap at 1850 comes 650 after the last ignored
// one and passes.
test.each<{ title: string; taps: Tap[]; accepted: boolean[] }>([
  {
    title: 'one button, however fast',
    taps: [0, 80, 160].map(at => ({ at, on: '+' })),
    accepted: [true, true, true],
  },
  {
    title: 'a different spot',
    taps: [
      { at: 0, on: '1' },
      { at: 80, on: '2', x: 130 },
    ],
    accepted: [true, true],
  },
  {
    title: 'another button at the same spot, once 700 ms have passed',
    taps: [
      { at: 0, on: 'delete' },
      { at: 690, on: 'confirm', x: 120 },
    ],
    accepted: [true, false],
  },
  {
    title: 'another button at the same spot, once it has been visible for 300 ms',
    taps: [
      { at: 0, on: 'delete' },
      { at: 2000, on: 'confirm', mountedAt: 1800 },
      { at: 2650, on: 'confirm', mountedAt: 1800 },
    ],
    accepted: [true, false, true],
  },
  {
    title: 'another button at the same spot, once the user has paused for 600 ms',
    taps: [
      ...[0, 400, 800, 1200].map((at, tap) => ({ at, on: tap ? 'confirm' : 'delete' })),
      { at: 1850, on: 'confirm' },
    ],
    accepted: [true, false, false, false, true],
  },
  {
    title: 'the next button with the same action, except in a double tap',
    taps: [0, 360, 720, 900].map(at => ({ at, on: `back ${at}`, action: 'back', mountedAt: at - 350 })),
    accepted: [true, true, true, false],
  },
  {
    title: 'a keyboard at any time',
    taps: [
      { at: 0, on: 'delete' },
      { at: 10, on: 'confirm', keyboard: true },
    ],
    accepted: [true, true],
  },
])('accepts $title', ({ taps, accepted }) => {
  const buttons: Record<string, { mountedAt: number }> = {};
  start += 100_000;
  const results = taps.map(({ at, on, x = 100, action, mountedAt = -1000, keyboard }) => {
    // The filter compares buttons by identity, so taps with the same name must share one object.
    // The first of them sets its `mountedAt`.
    buttons[on] ??= { mountedAt: start + mountedAt };
    const nativeEvent = { pageX: x, pageY: 100, timeStamp: start + at, detail: keyboard ? 0 : 1 };
    return !isAccidentalPress({ nativeEvent } as unknown as GestureResponderEvent, buttons[on], action);
  });
  expect(results).toEqual(accepted);
});

test('ignores the second tap on a button that has opened something', () => {
  start += 100_000;
  const eventAt = (time: number) =>
    ({ nativeEvent: { pageX: 100, pageY: 100, timestamp: start + time } }) as GestureResponderEvent;
  // For touches, the age of a button is measured with `performance.now()`, which is unrelated to
  // `start`. This value makes the button old enough at any time.
  const opener = { mountedAt: Number.NEGATIVE_INFINITY };
  expect(isAccidentalPress(eventAt(0), opener)).toBe(false);
  markLastButtonAsCovered();
  expect(isAccidentalPress(eventAt(180), opener)).toBe(true);
  expect(isAccidentalPress(eventAt(1000), opener)).toBe(false);
});

test('ignores impatient taps that first hit a dialog and then its button, which has slid into place', () => {
  start += 100_000;
  const eventAt = (time: number) =>
    ({ nativeEvent: { pageX: 100, pageY: 100, timestamp: start + time } }) as GestureResponderEvent;
  const answer = { mountedAt: Number.NEGATIVE_INFINITY };
  expect(isAccidentalPress(eventAt(0), { mountedAt: Number.NEGATIVE_INFINITY })).toBe(false);
  markTapAsAccidental(eventAt(500));
  // 750 ms after the accepted tap would be late enough, but this is only 250 after the marked one.
  expect(isAccidentalPress(eventAt(750), answer)).toBe(true);
  expect(isAccidentalPress(eventAt(1400), answer)).toBe(false);
});
