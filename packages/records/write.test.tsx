/*
 * Runs writes through `useWrite` and checks what the user notices: the toast, a refused press, a
 * reload or a reopened form. Where timing matters, the test settles the promise of the write
 * itself, so that it can press again or unmount in between. Pending writes are tracked outside the
 * hook, so they outlast the screen that started them.
 */
import { VisibilityProvider } from '@pelloq/hooks';
import { getServerWriteCount } from '@pelloq/http/writes';
import { OverlayHost } from '@pelloq/ui-kit/overlay';
import { act, render, renderHook, screen } from '@testing-library/react';
import { AxiosError } from 'axios';
import { useReloadAfterWrites, useWrite } from './write';

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  // Removes the toasts.
  act(() => jest.runAllTimers());
  // Comes last, since `jest.runAllTimers` above needs the fake timers.
  jest.useRealTimers();
});

test('shows the `failed` message instead of an error meant for developers', async () => {
  render(<OverlayHost />);
  // `JSON.parse` throws inside the async function, so `run` receives a rejected promise. Users
  // can't understand the message of a `SyntaxError`, so `failed` takes its place.
  const { result } = renderHook(() => useWrite(async () => JSON.parse('<html>'), { failed: '保存失败' }));
  await act(async () => void (await result.current.run()));
  expect(screen.getByRole('alert').textContent).toBe('保存失败');
});

test('ignores a second press until the first write has ended, and shows the outcome after the screen has closed', async () => {
  render(<OverlayHost />);
  // Holds one function per call of `write`, in order. Without an argument, it resolves that write;
  // with an error, it rejects it.
  const ends: ((failure?: Error) => void)[] = [];
  const write = jest.fn(
    () => new Promise<void>((resolve, reject) => ends.push(failure => (failure ? reject(failure) : resolve()))),
  );
  const { result, unmount } = renderHook(() => useWrite(write));

  let first: Promise<boolean> | undefined;
  // Both presses come before the hook renders again, so `running` is still false at the second
  // one. It is refused because `run` marks the write as pending before its first `await`.
  await act(async () => {
    first = result.current.run();
    expect(await result.current.run()).toBe(false);
  });
  expect(result.current.running).toBe(true);
  await act(async () => ends[0]());
  expect(await first).toBe(true);
  expect(result.current.running).toBe(false);

  await act(async () => void result.current.run());
  unmount();
  // The refused press never reached `write`, so the write of the third press has index 1.
  await act(async () => ends[1](new Error('已被他人处理')));
  expect(write).toHaveBeenCalledTimes(2);
  expect(screen.getByRole('alert').textContent).toBe('已被他人处理');
});

test('blocks writes of the same subject on all screens until the first one has ended', async () => {
  let end = () => {};
  const write = jest.fn(() => new Promise<void>(resolve => (end = resolve)));
  const open = (subject: string) => renderHook(() => useWrite(write, { subject }));
  const first = open('BL20261001');
  act(() => void first.result.current.run());
  first.unmount();

  // The pending mark belongs to the subject and not to the unmounted hook, so a new screen starts
  // out as `running`.
  const again = open('BL20261001');
  expect(again.result.current.running).toBe(true);
  expect(await again.result.current.run()).toBe(false);
  expect(open('BL20261002').result.current.running).toBe(false);
  await act(async () => end());
  expect(again.result.current.running).toBe(false);
  expect(write).toHaveBeenCalledTimes(1);
});

test('blocks further writes of a changed record until it has been reloaded, on each screen', async () => {
  const write = jest.fn(async () => {});
  const open = (record: object) =>
    renderHook(shown => useWrite(write, { subject: 'DD-20261001', record: shown }), { initialProps: record });
  // Two screens hold different objects for the same subject. The write on one of them must outdate
  // both.
  const [detail, row] = [open({}), open({})];
  await act(async () => void (await detail.result.current.run()));
  for (const { result } of [detail, row]) {
    expect(result.current).toMatchObject({ running: false, isOutdated: true });
    expect(await result.current.run()).toBe(false);
  }
  // A new object counts as reloaded, even if its content is equal. `row` keeps its old object and
  // stays blocked.
  detail.rerender({});
  expect([detail, row].map(({ result }) => result.current.isOutdated)).toEqual([false, true]);
  await act(async () => expect(await detail.result.current.run()).toBe(true));
  expect(write).toHaveBeenCalledTimes(2);
});

// By default, a success raises the write count by 1. With `keepsRows`, it reloads the records but
// leaves the count alone, as a failure does in both cases.
test.each([
  { keepsRows: false, outdated: 1 },
  { keepsRows: true, outdated: 0 },
])('reloads records after a success and after a failure (%o)', async options => {
  const reload = jest.fn();
  renderHook(() => useReloadAfterWrites(reload));
  const before = getServerWriteCount();
  // Rejects if it is called with an error and succeeds without one, so one hook covers both
  // outcomes.
  const { result } = renderHook(() => useWrite(async (failure?: Error) => failure && Promise.reject(failure), options));
  await act(async () => void (await result.current.run(new Error('已被他人处理'))));
  expect(reload).toHaveBeenCalledTimes(1);
  expect(getServerWriteCount()).toBe(before);
  await act(async () => void (await result.current.run()));
  expect(reload).toHaveBeenCalledTimes(2);
  expect(getServerWriteCount() - before).toBe(options.outdated);
});

// The first reason passes through `sentence`. The second one isn't fit for users, so `failed`
// replaces it. In the third case no alert exists, which makes the text `undefined`.
test.each([
  { kind: 'a reason', failure: new Error('附件已失效'), shown: '提交失败：附件已失效' },
  { kind: 'a reason for developers', failure: new Error('Network Error'), shown: '提交失败，请稍后重试' },
  { kind: 'an error that was already shown', failure: new AxiosError(''), shown: undefined },
])('after $kind shows: $shown', async ({ failure, shown }) => {
  render(<OverlayHost />);
  const options = { failed: '提交失败，请稍后重试', sentence: (reason: string) => `提交失败：${reason}` };
  const { result } = renderHook(() => useWrite(() => Promise.reject(failure), options));
  await act(async () => void (await result.current.run()));
  expect(screen.queryByRole('alert')?.textContent).toBe(shown);
});

test('reopens the form with its values after a failure, once the user is back', async () => {
  const open = jest.fn();
  // Takes the entered values and returns the function that opens the form, so that opening can
  // wait until the user is back.
  const reopen =
    (...entered: unknown[]) =>
    () =>
      open(...entered);
  const write = async (_remark: string, fails: boolean) => fails && Promise.reject(new Error('系统繁忙'));
  const screens = { isInFront: true };
  const { result, rerender } = renderHook(() => useWrite(write, { reopen }), {
    wrapper: ({ children }) => <VisibilityProvider when={screens.isInFront}>{children}</VisibilityProvider>,
  });
  const turnTo = (isInFront: boolean) => {
    screens.isInFront = isInFront;
    rerender();
  };
  await act(async () => void (await result.current.run('单价不一致', false)));
  expect(open).not.toHaveBeenCalled();
  await act(async () => void (await result.current.run('单价不一致', true)));
  expect(open.mock.calls).toEqual([['单价不一致', true]]);

  turnTo(false);
  await act(async () => void (await result.current.run('运费不一致', true)));
  expect(open).toHaveBeenCalledTimes(1);
  turnTo(true);
  turnTo(false);
  turnTo(true);
  // The form opens at the first return. The second return adds no call, so a failure reopens it
  // just once.
  expect(open.mock.calls.slice(1)).toEqual([['运费不一致', true]]);
});
