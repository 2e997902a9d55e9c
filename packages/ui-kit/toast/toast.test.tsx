/*
 * Checks how toasts replace each other, queue up and expire, using fake timers and the alert that
 * `OverlayHost` renders. The toast module keeps the visible and the pending message in module
 * variables, which outlive a test. Each test therefore lets its last toast expire before it ends.
 */
import { act, render, renderHook, screen } from '@testing-library/react';
import { OverlayHost } from '../overlay';
import { Toast, useReloadFailureToast } from '.';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('replaces the previous toast and hides the last one automatically', () => {
  render(<OverlayHost />);
  const { info, fail } = Toast;
  act(() => {
    info('请先选择所属组织');
    fail('登录信息已过期\n请重新登录');
  });
  expect(screen.getByRole('alert').textContent).toBe('登录信息已过期\n请重新登录');

  // The reading time is capped at 6000 ms, so this is enough for a message of any length.
  act(() => jest.advanceTimersByTime(6000));
  expect(screen.queryByRole('alert')).toBeNull();
});

/** Renders a screen whose reload has finished, with the error if it failed. */
const reload = (failure: Error | null) =>
  renderHook(useReloadFailureToast, { initialProps: failure } as { initialProps: Error | null });

test.each([
  ['after', () => Toast.success('订单已确认'), () => reload(new Error('网络错误 \n'))],
  ['before', () => reload(new Error('网络错误 \n')), () => Toast.success('订单已确认')],
])('shows a failed reload once after a success message, even if it fails %s it', (_, first, second) => {
  render(<OverlayHost />);
  act(() => {
    first();
    second();
  });
  expect(screen.getByRole('alert').textContent).toBe('订单已确认');
  // The success message has 5 characters and stays for 2000 + 5 * 40 = 2200 ms, so the queued
  // failure has replaced it by now.
  act(() => jest.advanceTimersByTime(2300));
  expect(screen.getByRole('alert').textContent).toBe('刷新失败：网络错误');
  // This failure queues behind a toast with the same text, so it is dropped when that toast ends.
  reload(new Error('网络错误 \n'));
  // The 9 characters shown since 2200 ms take 2360 ms and end at 4560 ms, before the 4700 ms
  // reached here.
  act(() => jest.advanceTimersByTime(2400));
  expect(screen.queryByRole('alert')).toBeNull();
});

test('skips a failed reload whose reason has just been shown', () => {
  render(<OverlayHost />);
  act(() => Toast.fail('网络错误'));
  reload(new Error('网络错误'));
  // The toast ends after 2160 ms. The pending text ends with the message just read, so it is
  // dropped.
  act(() => jest.advanceTimersByTime(2300));
  expect(screen.queryByRole('alert')).toBeNull();
});

test('skips a failed reload after another one has succeeded', () => {
  render(<OverlayHost />);
  act(() => Toast.success('订单已确认'));
  const { rerender } = reload(new Error('网络错误'));
  // Clearing the failure runs the cleanup of the effect, which cancels the pending toast.
  rerender(null);
  act(() => jest.advanceTimersByTime(2300));
  expect(screen.queryByRole('alert')).toBeNull();
});

test.each([undefined, null, '', ' ', { code: 500 }])('ignores %p and keeps the visible toast', text => {
  render(<OverlayHost />);
  act(() => Toast.info('已保存'));
  // Text that is empty after trimming or of another type returns before the visible toast is
  // hidden.
  act(() => Toast.fail(text as string));
  expect(screen.getByRole('alert').textContent).toBe('已保存');
  act(() => jest.runAllTimers());
});

test('keeps a toast that is shown before the app has rendered', () => {
  Toast.info('欢迎回来');
  render(<OverlayHost />);
  screen.getByText('欢迎回来');
  act(() => jest.runAllTimers());
});
