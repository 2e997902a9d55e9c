/*
 * Checks the displayed text for several props and how often the component renders, using a fake
 * clock that starts at a fixed time.
 */
import { act, render } from '@testing-library/react';
import { type ComponentProps, Profiler } from 'react';
import { RemainingTimeText } from './RemainingTimeText';

/**
 * The first deadline is 1 day, 2 hours, 5 minutes and 10 seconds after this, if read as UTC+8.
 */
const now = Date.parse('2026-05-06T17:08:09+08:00');

beforeEach(() => jest.useFakeTimers({ now }));
afterEach(() => jest.useRealTimers());

const cases: [string, Omit<ComponentProps<typeof RemainingTimeText>, 'time'>, string][] = [
  ['2026-05-07 19:13:19', {}, '1天2时5分'],
  ['2026-05-07 19:13:19', { showLeft: true, needFullTime: true }, '剩余1天2时5分10秒'],
  ['2026-05-07 19:13:19', { showMinutes: false }, '1天2时'],
  ['2026-05-06 17:48:09', { showMinutes: false }, '小于1 小时'],
  ['', {}, ''],
];

test.each(cases)('shows the time until %s with the props %j: %s', (time, props, text) => {
  const { container } = render(<RemainingTimeText time={time} {...props} />);
  expect(container.textContent).toBe(text);
});

test('re-renders only when the displayed time changes', () => {
  const draw = jest.fn();
  const { container } = render(
    <Profiler id="text" onRender={draw}>
      <RemainingTimeText time="2026-05-07 19:13:19" showMinutes={false} />
    </Profiler>,
  );
  // After five minutes, 1 day and 2:00:10 are left, which still rounds down to the same hour. One
  // more minute leaves 1:59:10 and causes the second render.
  act(() => jest.advanceTimersByTime(300_000));
  expect([container.textContent, draw.mock.calls.length]).toEqual(['1天2时', 1]);
  act(() => jest.advanceTimersByTime(60_000));
  expect([container.textContent, draw.mock.calls.length]).toEqual(['1天1时', 2]);
});
