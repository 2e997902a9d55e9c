/*
 * Drives the function returned by `useOpenAfterRequest` through requests that the test resolves by
 * hand. `start` gives `open` to make a call, `respond` to settle the latest request, and the two
 * mocks to count what was requested and shown. The current screen is a plain variable, so
 * assigning to it stands for navigation.
 */
import { OverlayHost } from '@pelloq/ui-kit/overlay';
import { act, render, renderHook, screen } from '@testing-library/react';
import { useOpenAfterRequest } from './open-after-request';

/**
 * Jest moves `jest.mock` above the imports and lets its factory use outer variables only if their
 * names begin with `mock`.
 */
const mockScreen = { current: '合同' };
jest.mock('@pelloq/navigation/container', () => ({
  subscribeToNavigation: () => () => {},
  createSameScreenCheck: () => {
    // Remembers the screen at the time of the call, so the returned check turns false once
    // `mockScreen.current` changes.
    const before = mockScreen.current;
    return () => mockScreen.current === before;
  },
}));

function start() {
  const responses: ((url?: string) => void)[] = [];
  const request = jest.fn((_file: string) => new Promise<string | undefined>(resolve => responses.push(resolve)));
  const show = jest.fn();
  const { result } = renderHook(() => useOpenAfterRequest(request, show));
  // The promise isn't awaited, because it settles only after `respond`, and waiting for it here
  // would hang the test.
  const open = (file: string) => act(async () => void result.current(file));
  const respond = (url?: string) => act(async () => responses[responses.length - 1](url));
  return { open, respond, request, show };
}

test('opens one file at a time, and none after the user has left the screen', async () => {
  render(<OverlayHost />);
  const { open, respond, request, show } = start();
  await open('甲.pdf');
  await open('乙.pdf');
  expect(request).toHaveBeenCalledTimes(1);
  await respond('/files/1');
  expect(show.mock.calls).toEqual([['/files/1', '甲.pdf']]);

  // The second tap of a double tap.
  await open('甲.pdf');
  // Same argument within 500 ms of the last accepted call, so it is dropped although nothing is
  // pending. The next call passes at once because its file differs.
  expect(request).toHaveBeenCalledTimes(1);

  await open('乙.pdf');
  mockScreen.current = '列表';
  await respond('/files/2');
  expect(show).toHaveBeenCalledTimes(1);
  expect(screen.queryByRole('alert')).toBeNull();

  // The pending request of a screen that was left doesn't block the next one.
  await open('丙.pdf');
  // The request for 丙.pdf is never answered. Its screen check now fails, which lets 丁.pdf through.
  mockScreen.current = '订单';
  await open('丁.pdf');
  await respond('/files/4');
  expect(show).toHaveBeenLastCalledWith('/files/4', '丁.pdf');
});

test('shows a message for a file without a URL', async () => {
  render(<OverlayHost />);
  const { open, respond, show } = start();
  await open('甲.pdf');
  await respond(undefined);
  expect(show).not.toHaveBeenCalled();
  // The request resolved to nothing without an error, so the hook's default message is shown.
  expect(screen.getByRole('alert').textContent).toBe('文件地址错误');
});
