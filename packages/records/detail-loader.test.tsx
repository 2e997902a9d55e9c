/*
 * Tests `useDetailLoader` with a loader whose promises are settled by hand, so each test decides
 * the order of responses, failures, writes and timeouts. Each request adds an entry to `loads`:
 * `loads[0]` is the load on mount, and later entries come from refetches, writes or repeated
 * requests. The clock is fake and moves when a test advances it. Tests that look for a toast also
 * render an `OverlayHost`.
 */
import { invalidateRecords, reloadRecords } from '@pelloq/http';
import { OverlayHost } from '@pelloq/ui-kit/overlay';
import { act, render, renderHook, screen } from '@testing-library/react';
import { type DetailLoaderOptions, useDetailLoader } from './detail-loader';

type Load = { respond: (record: string | null) => void; fail: (message: string) => void };

function open(options?: DetailLoaderOptions) {
  const loads: Load[] = [];
  const load = () =>
    new Promise<string | null>((respond, reject) =>
      loads.push({ respond, fail: message => reject(new Error(message)) }),
    );
  const view = renderHook(() => useDetailLoader(load, options));
  return { ...view, loads };
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  // Removes the toasts.
  act(() => jest.runAllTimers());
  // Has to follow the run of the pending timers, which belong to the fake clock and would no
  // longer fire after the switch.
  jest.useRealTimers();
});

test('shows an error after the time limit, and still shows a record that arrives later', async () => {
  const { result, loads } = open({ timeLimit: 1000 });
  expect(result.current.loading).toBe(true);
  act(() => jest.advanceTimersByTime(1000));
  expect(result.current).toMatchObject({ loading: false, error: { message: '网络请求超时，请重试' } });

  // A refetch counts as a new attempt, so the error disappears and the limit of 1000 ms starts
  // again.
  act(() => void result.current.refetch());
  expect(result.current).toMatchObject({ loading: true, error: null });
  act(() => jest.advanceTimersByTime(1000));
  expect(result.current.error).not.toBeNull();
  // Answers the request from the mount, which is older than the refetch. Its record still replaces
  // the timeout error.
  await act(async () => loads[0].respond('合同'));
  expect(result.current).toMatchObject({ loading: false, error: null, data: '合同' });
});

test('shows an error for a response without a record, and a toast when a later reload fails', async () => {
  render(<OverlayHost />);
  const { result, loads } = open();
  await act(async () => loads[0].respond(null));
  expect(result.current).toMatchObject({ data: undefined, error: { message: '抱歉，暂未找到相关数据!' } });

  act(() => jest.advanceTimersByTime(1));
  act(() => void result.current.refetch());
  await act(async () => loads[1].respond('旧'));
  act(() => jest.advanceTimersByTime(1));
  act(() => {
    invalidateRecords();
    void result.current.refetch();
  });
  // The write and the user's refetch in the same step share one request: with the two earlier
  // loads that makes three, not four.
  expect(loads).toHaveLength(3);
  expect(result.current).toMatchObject({ data: '旧', loading: false, refreshing: true });
  await act(async () => loads[2].fail('网络错误'));
  expect(result.current).toMatchObject({ data: '旧', error: null });
  expect(screen.getByText('刷新失败：网络错误')).toBeTruthy();
});

// A failed reload is reported if the user asked for it or if data was written since the last
// successful load. The automatic reload meets neither condition, so it fails silently.
test.each([
  { cause: 'a request of the user', reload: (refetch: () => void) => refetch(), shown: '刷新失败：系统错误' },
  { cause: 'a write', reload: invalidateRecords, shown: '刷新失败：系统错误' },
  { cause: 'an automatic reload', reload: reloadRecords, shown: undefined },
])('keeps the record when a reload fails after $cause, and shows: $shown', async ({ reload, shown }) => {
  render(<OverlayHost />);
  const { result, loads } = open();
  await act(async () => loads[0].respond('旧'));
  act(() => jest.advanceTimersByTime(1));
  act(() => void reload(result.current.refetch));
  await act(async () => loads[1].fail('系统错误'));
  expect(result.current).toMatchObject({ data: '旧', error: null, refreshing: false });
  // Without a toast the query gives null and the expression undefined, which is the `shown` value
  // of the last case.
  expect(screen.queryByRole('alert')?.textContent).toBe(shown);
});

test('keeps the record of the earlier of two simultaneous loads when the later one fails', async () => {
  const { result, loads } = open();
  await act(async () => loads[0].respond('请签收'));
  act(() => void result.current.refetch());
  act(() => void result.current.refetch());
  // `loads[1]` and `loads[2]` belong to the two refetches. The failure of the second must not
  // discard the record that the first one delivered.
  await act(async () => loads[1].respond('查看文件'));
  await act(async () => loads[2].fail('网络错误'));
  expect(result.current).toMatchObject({ data: '查看文件', error: null, refreshing: false });
});

test('ignores a response to a request from before a write, and requests the record again', async () => {
  const { result, loads } = open();
  await act(async () => loads[0].respond('请签收'));
  act(() => void result.current.refetch());
  act(invalidateRecords);
  // This request began before the write, so its response may be outdated. It is dropped and the
  // record requested again as `loads[2]`, and `refreshing` stays true until that one is answered.
  await act(async () => loads[1].respond('请签收，旧'));
  expect(result.current).toMatchObject({ data: '请签收', refreshing: true });
  await act(async () => loads[2].respond('查看文件'));
  expect(result.current).toMatchObject({ data: '查看文件', refreshing: false });
});
