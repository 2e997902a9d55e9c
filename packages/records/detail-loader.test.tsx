import { announceWrite, reloadRecords } from '@pelloq/http';
import { OverlayHost } from '@pelloq/ui-kit/overlay';
import { act, render, renderHook, screen } from '@testing-library/react';
import { type DetailLoaderOptions, useDetailLoader } from './detail-loader';

type Load = { answer: (record: string | null) => void; fail: (message: string) => void };

function open(options?: DetailLoaderOptions) {
  const loads: Load[] = [];
  const load = () =>
    new Promise<string | null>((answer, reject) => loads.push({ answer, fail: message => reject(new Error(message)) }));
  const view = renderHook(() => useDetailLoader(load, options));
  return { ...view, loads };
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  // Toasts stay until they have been read.
  act(() => jest.runAllTimers());
  jest.useRealTimers();
});

test('a wait that is too long counts as failed, until the answer comes after all', async () => {
  const { result, loads } = open({ timeLimit: 1000 });
  expect(result.current.loading).toBe(true);
  act(() => jest.advanceTimersByTime(1000));
  expect(result.current).toMatchObject({ loading: false, error: { message: '网络请求超时，请重试' } });

  act(() => void result.current.refetch());
  expect(result.current).toMatchObject({ loading: true, error: null });
  act(() => jest.advanceTimersByTime(1000));
  expect(result.current.error).not.toBeNull();
  await act(async () => loads[0].answer('合同'));
  expect(result.current).toMatchObject({ loading: false, error: null, data: '合同' });
});

test('an answer without a record fails; once there is one, a later failure is told in passing', async () => {
  render(<OverlayHost />);
  const { result, loads } = open();
  await act(async () => loads[0].answer(null));
  expect(result.current).toMatchObject({ data: undefined, error: { message: '抱歉，暂未找到相关数据!' } });

  act(() => jest.advanceTimersByTime(1));
  act(() => void result.current.refetch());
  await act(async () => loads[1].answer('旧'));
  act(() => jest.advanceTimersByTime(1));
  act(() => {
    announceWrite();
    void result.current.refetch();
  });
  expect(loads).toHaveLength(3);
  expect(result.current).toMatchObject({ data: '旧', loading: false, refreshing: true });
  await act(async () => loads[2].fail('网络错误'));
  expect(result.current).toMatchObject({ data: '旧', error: null });
  expect(screen.getByText('刷新失败：网络错误')).toBeTruthy();
});

test.each([
  { by: 'a user', begins: (refetch: () => void) => refetch(), told: '刷新失败：系统错误' },
  { by: 'a write', begins: announceWrite, told: '刷新失败：系统错误' },
  { by: 'nobody', begins: reloadRecords, told: undefined },
])('a record that can not be loaded anew is missed by $by', async ({ begins, told }) => {
  render(<OverlayHost />);
  const { result, loads } = open();
  await act(async () => loads[0].answer('旧'));
  act(() => jest.advanceTimersByTime(1));
  act(() => void begins(result.current.refetch));
  await act(async () => loads[1].fail('系统错误'));
  expect(result.current).toMatchObject({ data: '旧', error: null, refreshing: false });
  expect(screen.queryByRole('alert')?.textContent).toBe(told);
});

test('of two loads under way, a failure of the later one leaves what the earlier one has brought', async () => {
  const { result, loads } = open();
  await act(async () => loads[0].answer('请签收'));
  act(() => void result.current.refetch());
  act(() => void result.current.refetch());
  await act(async () => loads[1].answer('查看文件'));
  await act(async () => loads[2].fail('网络错误'));
  expect(result.current).toMatchObject({ data: '查看文件', error: null, refreshing: false });
});

test('what began to load before a write is no newer record than the one that was written', async () => {
  const { result, loads } = open();
  await act(async () => loads[0].answer('请签收'));
  act(() => void result.current.refetch());
  act(announceWrite);
  await act(async () => loads[1].answer('请签收，旧'));
  expect(result.current).toMatchObject({ data: '请签收', refreshing: true });
  await act(async () => loads[2].answer('查看文件'));
  expect(result.current).toMatchObject({ data: '查看文件', refreshing: false });
});
