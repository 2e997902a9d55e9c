/*
 * Checks which words useWrite shows for a failure and that its runs don't overlap, reading the
 * toasts from an OverlayHost rendered beside the hook.
 */
import { OverlayHost } from '@pelloq/ui-kit/overlay';
import { act, render, renderHook, screen } from '@testing-library/react';
import { useWrite } from './write';

test('a failure that was worded for developers is told in the words of the button', async () => {
  render(<OverlayHost />);
  // Inside an async function the SyntaxError of JSON.parse becomes a rejection, which is what
  // useWrite handles.
  const { result } = renderHook(() => useWrite(async () => JSON.parse('<html>'), { failed: '保存失败' }));
  await act(async () => void (await result.current.run()));
  expect(screen.getByRole('alert').textContent).toBe('保存失败');
});

test('a second press waits for the first; an outcome is told though the screen is gone', async () => {
  render(<OverlayHost />);
  // One entry per call of write, so that the test decides when and how each request ends.
  const ends: ((failure?: Error) => void)[] = [];
  const write = jest.fn(
    () => new Promise<void>((resolve, reject) => ends.push(failure => (failure ? reject(failure) : resolve()))),
  );
  const { result, unmount } = renderHook(() => useWrite(write));

  let first: Promise<boolean> | undefined;
  await act(async () => {
    first = result.current.run();
    // Nothing has been drawn anew yet, so it is the ref, not the running state, that refuses this
    // call.
    expect(await result.current.run()).toBe(false);
  });
  expect(result.current.running).toBe(true);
  await act(async () => ends[0]());
  expect(await first).toBe(true);
  expect(result.current.running).toBe(false);

  await act(async () => void result.current.run());
  unmount();
  await act(async () => ends[1](new Error('已被他人处理')));
  expect(write).toHaveBeenCalledTimes(2);
  expect(screen.getByRole('alert').textContent).toBe('已被他人处理');
});
