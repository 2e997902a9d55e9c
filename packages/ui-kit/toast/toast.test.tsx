import { act, render, renderHook, screen } from '@testing-library/react';
import { OverlayHost } from '../overlay';
import { Toast, useReloadFailure } from '.';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('the newest toast replaces the one before and goes by itself', () => {
  render(<OverlayHost />);
  const { info, fail } = Toast;
  act(() => {
    info('请先选择所属组织');
    fail('登录信息已过期\n请重新登录');
  });
  expect(screen.getByRole('alert').textContent).toBe('登录信息已过期\n请重新登录');

  act(() => jest.advanceTimersByTime(6000));
  expect(screen.queryByRole('alert')).toBeNull();
});

/** What a list shows once it has loaded anew, with the failure if there was one. */
const reload = (failure: Error | null) =>
  renderHook(useReloadFailure, { initialProps: failure } as { initialProps: Error | null });

test.each([
  ['after', () => Toast.success('订单已确认'), () => reload(new Error('网络错误 \n'))],
  ['before', () => reload(new Error('网络错误 \n')), () => Toast.success('订单已确认')],
])('a failed reload that comes %s the news of what was done is told once, after it', (_, first, second) => {
  render(<OverlayHost />);
  act(() => {
    first();
    second();
  });
  expect(screen.getByRole('alert').textContent).toBe('订单已确认');
  act(() => jest.advanceTimersByTime(2300));
  expect(screen.getByRole('alert').textContent).toBe('刷新失败：网络错误');
  reload(new Error('网络错误 \n'));
  act(() => jest.advanceTimersByTime(2400));
  expect(screen.queryByRole('alert')).toBeNull();
});

test('a failed reload is not told after its own reason', () => {
  render(<OverlayHost />);
  act(() => Toast.fail('网络错误'));
  reload(new Error('网络错误'));
  act(() => jest.advanceTimersByTime(2300));
  expect(screen.queryByRole('alert')).toBeNull();
});

test('a failed reload is not told once another one has succeeded', () => {
  render(<OverlayHost />);
  act(() => Toast.success('订单已确认'));
  const { rerender } = reload(new Error('网络错误'));
  rerender(null);
  act(() => jest.advanceTimersByTime(2300));
  expect(screen.queryByRole('alert')).toBeNull();
});

test.each([undefined, null, '', ' ', { code: 500 }])('%p shows nothing and leaves the visible toast', text => {
  render(<OverlayHost />);
  act(() => Toast.info('已保存'));
  act(() => Toast.fail(text as string));
  expect(screen.getByRole('alert').textContent).toBe('已保存');
  act(() => jest.runAllTimers());
});

test('a toast shown before the app is drawn waits for it', () => {
  Toast.info('欢迎回来');
  render(<OverlayHost />);
  screen.getByText('欢迎回来');
  act(() => jest.runAllTimers());
});
