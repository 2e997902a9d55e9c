/*
 * Tests `createPagerGestures` without rendering: it calls `setUp` and the pan handlers directly,
 * then checks which page is reported or whether a move is claimed.
 */
import type { GestureResponderEvent } from 'react-native';
import { createPagerGestures } from './pagerGestures';

const frame = { width: 358, height: 100 };
const rest = { frame, zoomable: false, controlsHeight: 0 };

// Pages -1 and 2 lie on either side of the range 0 to 0, so both ends of the clamping are covered.
test.each([-1, 2])('an endless strip at page %i turns to page 0 when only one picture is left', page => {
  const onTurn = jest.fn();
  const motion = createPagerGestures(page, onTurn);
  motion.setUp({ ...rest, firstPage: -Infinity, lastPage: Infinity });
  expect(onTurn).not.toHaveBeenCalled();
  motion.setUp({ ...rest, firstPage: 0, lastPage: 0 });
  expect(onTurn.mock.calls).toEqual([[0]]);
});

/** Creates the event of a finger that touched down at x = 200 and has moved to `x`. */
function createTouchEvent(x: number, y: number) {
  const touch = { pageX: x, pageY: y };
  const time = x === 200 ? 1 : 2;
  // PanResponder takes `dx` from this record, not from the native event: 150 - 200 = -50, with
  // `dy` 0. It skips touches that aren't newer than its last accounted time, which starts at 0, so
  // the times begin at 1.
  const track = {
    touchActive: true,
    currentPageX: x,
    currentPageY: y,
    currentTimeStamp: time,
    previousPageX: 200,
    previousPageY: y,
  };
  return {
    nativeEvent: { ...touch, touches: [touch] },
    touchHistory: {
      numberActiveTouches: 1,
      indexOfSingleActiveTouch: 0,
      mostRecentTimeStamp: time,
      touchBank: [track],
    },
  } as unknown as GestureResponderEvent;
}

// In a frame 100 high, controls of 30 reserve everything below y = 70, so 40 turns the page and 80
// doesn't. A height of 0 switches the check off, which lets y = 300 pass.
test.each([
  { place: 'a full-screen video', y: 40, controlsHeight: 30, turns: true },
  { place: 'the timeline of a video', y: 80, controlsHeight: 30, turns: false },
  { place: 'a banner further down in the window', y: 300, controlsHeight: 0, turns: true },
])('a swipe over $place turns the page: $turns', ({ y, controlsHeight, turns }) => {
  const { setUp, panHandlers } = createPagerGestures(0, jest.fn());
  setUp({ ...rest, firstPage: 0, lastPage: 1, controlsHeight });
  // The order matters: the start resets the gesture, the capture phase of the move computes `dx`,
  // and the last handler decides with it.
  panHandlers.onStartShouldSetResponderCapture?.(createTouchEvent(200, y));
  panHandlers.onMoveShouldSetResponderCapture?.(createTouchEvent(150, y));
  expect(panHandlers.onMoveShouldSetResponder?.(createTouchEvent(150, y))).toBe(turns);
});
