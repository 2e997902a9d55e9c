/*
 * Checks through `useOpening` that a second call is ignored while one is pending, that leaving the
 * screen cancels the opening, and that a missing address gives a message. `start` wraps the hook
 * so that a test can call it with `open` and settle the latest lookup with `answer`. Changing
 * `mockScreen.current` plays the part of navigation.
 */
import { OverlayHost } from '@pelloq/ui-kit/overlay';
import { act, render, renderHook, screen } from '@testing-library/react';
import { useOpening } from './opening';

const mockScreen = { current: '合同' };
jest.mock('@pelloq/navigation/container', () => ({
  onNavigation: () => () => {},
  watchScreen: () => {
    // Taken when the lookup starts; comparing with it later tells whether the user has moved to
    // another screen since.
    const atFirst = mockScreen.current;
    return () => mockScreen.current === atFirst;
  },
}));

function start() {
  const answers: ((address?: string) => void)[] = [];
  const find = jest.fn((_file: string) => new Promise<string | undefined>(resolve => answers.push(resolve)));
  const show = jest.fn();
  const { result } = renderHook(() => useOpening(find, show));
  // `void` drops the promise, which stays pending until `answer` is called, so `act` can finish.
  const open = (file: string) => act(async () => void result.current(file));
  const answer = (address?: string) => act(async () => answers[answers.length - 1](address));
  return { open, answer, find, show };
}

test('one opens at a time, and none once the user has gone on', async () => {
  render(<OverlayHost />);
  const { open, answer, find, show } = start();
  await open('甲.pdf');
  await open('乙.pdf');
  expect(find).toHaveBeenCalledTimes(1);
  await answer('/files/1');
  expect(show.mock.calls).toEqual([['/files/1', '甲.pdf']]);

  // Accepted this time, because the first opening was cleared once `show` had finished.
  await open('乙.pdf');
  mockScreen.current = '列表';
  await answer('/files/2');
  expect(show).toHaveBeenCalledTimes(1);
  // An answer that comes after the user has left is dropped silently, without a message.
  expect(screen.queryByRole('alert')).toBeNull();

  // What has been left behind keeps nothing from opening elsewhere.
  await open('丙.pdf');
  mockScreen.current = '订单';
  // 丙.pdf is still unanswered, but it belongs to the screen before, so this call replaces it.
  // `answer` then settles the newer lookup.
  await open('丁.pdf');
  await answer('/files/4');
  expect(show).toHaveBeenLastCalledWith('/files/4', '丁.pdf');
});

test('a file without an address opens nothing, and says so', async () => {
  render(<OverlayHost />);
  const { open, answer, show } = start();
  await open('甲.pdf');
  await answer(undefined);
  expect(show).not.toHaveBeenCalled();
  // No address and no failure leaves the default text of `missing` as the message.
  expect(screen.getByRole('alert').textContent).toBe('文件地址错误');
});
