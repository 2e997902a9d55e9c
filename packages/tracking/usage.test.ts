/*
 * Runs `useBrowseDuration` through scripted stays in app states and checks the seconds it reports
 * on unmount. The mocked lifecycle module hands the hook's listener to the test, and fake timers
 * move `Date.now()` along with the stays.
 */
import { renderHook } from '@testing-library/react';
import { trackingCoreRef } from './events/trackingCoreRef';
import { useBrowseDuration } from './usage';

type State = 'active' | 'inactive' | 'background';
/**
 * Jest hoists `jest.mock` above the imports and lets its factory use outer variables if their
 * names start with "mock".
 */
let mockChange: (state: State) => void;
jest.mock('@pelloq/platform/system', () => ({
  onAppLifecycleChange: (listener: typeof mockChange) => {
    mockChange = listener;
    return () => {};
  },
}));

const send = jest.fn();
beforeEach(() => {
  jest.useFakeTimers();
  Object.assign(trackingCoreRef, { core: { send } });
});
afterEach(() => {
  jest.useRealTimers();
  trackingCoreRef.core = undefined;
});

// The second case lasts 60 seconds, of which 10 + 15 are in the background, so 35 remain. Time in
// the inactive state counts: 10 + 20 gives 30.
test.each<[string, [State, number][]]>([
  ['75秒', [['active', 75]]],
  [
    '35秒',
    [
      ['background', 10],
      ['active', 20],
      ['background', 15],
      ['active', 15],
    ],
  ],
  [
    '30秒',
    [
      ['inactive', 10],
      ['active', 20],
    ],
  ],
  ['0秒', []],
])('reports a viewing time of %s', (browseDuration, stays) => {
  const { rerender, unmount } = renderHook(() => useBrowseDuration({ eventKey: 'ev', eventName: '浏览' }));
  for (const [state, seconds] of stays) {
    mockChange(state);
    // Passes a new usage object, which must not restart the effect, as its cleanup would send an
    // event early.
    rerender();
    jest.advanceTimersByTime(seconds * 1000);
  }
  expect(send).not.toHaveBeenCalled();
  unmount();
  expect(send).toHaveBeenCalledTimes(1);
  expect(send.mock.lastCall[0]).toMatchObject({ eventKey: 'ev', properties: { browseDuration } });
  // The cases share this mock, so an earlier call would break the count of one.
  send.mockClear();
});
