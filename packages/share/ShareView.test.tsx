/*
 * Drives `ShareView` as a screen does: a request through the reference opens the sheet, and clicks
 * on its texts share or close. Spies on `weChat` record what would be sent and decide how the call
 * ends.
 */
import { weChat } from '@pelloq/platform/wechat';
import { Text } from '@pelloq/ui-kit/text';
import { Toast } from '@pelloq/ui-kit/toast';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { act, createEvent, fireEvent, render, screen } from '@testing-library/react';
import { createRef } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { ShareView, type ShareViewReference } from '.';

const page = { webpageUrl: 'https://example.com', title: '集中采购' };
const file = { fileUrl: '/cache/offer.pdf' };

/**
 * The sheet reads the safe area insets, and `useSafeAreaInsets` throws without a provider.
 */
function renderShareView() {
  const view = createRef<ShareViewReference>();
  render(
    <SafeAreaInsetsContext value={{ top: 0, bottom: 34, left: 0, right: 0 }}>
      <ShareView ref={view} />
    </SafeAreaInsetsContext>,
  );
  return view;
}

test('shares only the last request, only once, and offers Moments for web pages only', async () => {
  const sharePage = jest.spyOn(weChat, 'sharePage');
  let answer = (_: { errCode: number }) => {};
  // Stays pending until `answer` is called, which keeps the first share running during the second
  // click.
  const shareFile = jest.spyOn(weChat, 'shareFile').mockReturnValue(new Promise(resolve => (answer = resolve)));
  const view = renderShareView();

  act(() => view.current?.shareWebpage(page));
  expect(screen.getAllByText(/微信/).map(target => target.textContent)).toEqual(['微信朋友圈', '微信好友']);

  // Replaces the request for the web page while the sheet is open, so Moments disappears and
  // `sharePage` is never called.
  act(() => view.current?.shareFile(file));
  expect(screen.queryByText('微信朋友圈')).toBeNull();
  fireEvent.click(screen.getByText('微信好友'));
  fireEvent.click(screen.getByText('微信好友'));
  expect(shareFile.mock.calls).toEqual([[{ ...file, scene: 0 }]]);
  expect(sharePage).not.toHaveBeenCalled();

  await act(async () => answer({ errCode: 0 }));
  // The sheet is still open after the success, and the finished share no longer blocks a new one.
  fireEvent.click(screen.getByText('微信好友'));
  expect(shareFile).toHaveBeenCalledTimes(2);
});

test('shows an error if WeChat fails to share, and lets the user retry', async () => {
  const fail = jest.spyOn(Toast, 'fail').mockImplementation(() => {});
  // The promise resolves, so the failure shows only in `errCode`. It must still lead to the error
  // toast.
  const sharePage = jest.spyOn(weChat, 'sharePage').mockResolvedValue({ errCode: -2, errStr: 'cancel' });
  const view = renderShareView();
  act(() => view.current?.shareWebpage(page));

  // The second round works only if the failure has left the sheet open and ended the block on
  // further shares.
  for (const tries of [1, 2]) {
    await act(async () => fireEvent.click(screen.getByText('微信朋友圈')));
    expect(sharePage).toHaveBeenCalledTimes(tries);
    expect(sharePage).toHaveBeenLastCalledWith({ ...page, scene: 1 });
  }
  expect(fail.mock.calls).toEqual([['分享失败'], ['分享失败']]);
});

test('closes when the backdrop is pressed, but ignores the second tap of a double tap on the share button', async () => {
  const view = renderShareView();
  render(
    <Touchable onPress={() => view.current?.shareWebpage(page)}>
      <Text>分享</Text>
    </Touchable>,
  );
  // Each tap has the same coordinates, like a finger that stays on one spot while the sheet
  // appears beneath it.
  const tap = (text: string) => {
    const target = screen.getByText(text);
    const click = createEvent.click(target, { detail: 1 });
    // Missing in jsdom.
    fireEvent(target, Object.assign(click, { pageX: 300, pageY: 100 }));
  };
  tap('分享');
  tap('分享到');
  // Throws if the sheet has closed, so this line is the check for the double tap.
  screen.getByText('分享到');
  await act(() => new Promise(resolve => setTimeout(resolve, 750)));
  tap('分享到');
  expect(screen.queryByText('分享到')).toBeNull();
});
