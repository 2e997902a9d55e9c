/*
 * Opens the album dialog on top of a mocked media library, selects items by their labels and
 * checks what the dialog passes to `onRequestClose`. The tests share one album and have to run in
 * this order: the number in a label counts all items added so far, so the second test's only new
 * photo is "照片4" and the last video is "视频6".
 */
import { CameraLibraryModal } from '@pelloq/media/album';
import { requestPermission } from '@pelloq/platform/permissions';
import { OverlayHost } from '@pelloq/ui-kit/overlay';
import { act, configure, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { MediaType } from 'expo-media-library';
import { Platform } from 'react-native';
import { addToAlbum, moveToCloud } from './mocks/album';
import { writeImage } from './mocks/images';
import { delayPermissionAnswer, setPermissionAnswer } from './mocks/permissions';

// Machines that run builds and tests at the same time can be slow.
configure({ asyncUtilTimeout: 10_000 });

/**
 * The height is the same for all pictures, so the tests tell them apart by file name or width.
 */
const addPicture = (filename: string, width: number) =>
  addToAlbum({
    filename,
    mediaType: MediaType.IMAGE,
    uri: writeImage(`DCIM/${filename}`, { width, height: 600 }),
  });

async function openAlbum() {
  await requestPermission('album');
  const onRequestClose = jest.fn();
  render(
    <OverlayHost>
      <CameraLibraryModal visible onRequestClose={onRequestClose} />
    </OverlayHost>,
  );
  return onRequestClose;
}

/**
 * Selects the items in the given order, confirms, and returns the first argument of the last
 * `onRequestClose` call.
 */
async function selectItems(...names: string[]) {
  const onRequestClose = await openAlbum();
  for (const name of names) {
    fireEvent.press(await screen.findByRole('checkbox', { name }));
    // Lets the work started by this press settle before the next item is pressed.
    await act(async () => {});
  }
  // The button's label contains the number of selected items, such as "完成3/9" for three names, so
  // this lookup fails if a press wasn't counted.
  fireEvent.press(screen.getByText(`完成${names.length}/9`));
  await waitFor(() => expect(onRequestClose).toHaveBeenCalled());
  return onRequestClose.mock.lastCall[0];
}

test('returns selected videos and photos in the order of selection', async () => {
  addPicture('基坑.jpg', 800);
  addToAlbum({ filename: '验收.mp4', mediaType: MediaType.VIDEO, duration: 15_000 });
  addPicture('钢筋.jpg', 900);
  // The order differs from the one in which the items were added. The duration of 15_000 is
  // expected as 15.
  expect(await selectItems('视频2', '照片3', '照片1')).toMatchObject([
    { type: 'video', originFileName: '验收.mp4', filename: '验收.mp4', duration: 15 },
    { type: 'photo', originFileName: '钢筋.jpg', width: 900 },
    { type: 'photo', originFileName: '基坑.jpg', width: 800 },
  ]);
});

test('omits photos that iOS can’t download from iCloud and shows a message', async () => {
  jest.replaceProperty(Platform, 'OS', 'ios');
  moveToCloud(addPicture('塔吊.jpg', 700));
  // "照片1" is still there from the first test and can be read, so only the photo in the cloud is
  // left out.
  expect(await selectItems('照片1', '照片4')).toMatchObject([{ originFileName: '基坑.jpg' }]);
  screen.getByText('1个图片/视频无法读取，未添加');
});

test('keeps the selection when a file can’t be prepared, so that the user can confirm again', async () => {
  jest.replaceProperty(Platform, 'OS', 'ios');
  // Only the first call rejects, so that the second confirmation can succeed.
  const fetch = jest.fn().mockRejectedValueOnce(new Error('No network'));
  moveToCloud(addPicture('桩基.jpg', 600), fetch);
  const onRequestClose = await openAlbum();
  fireEvent.press(await screen.findByRole('checkbox', { name: '照片5' }));
  fireEvent.press(await screen.findByText('完成1/9'));
  await screen.findByLabelText('加载中');
  // Waits for the first attempt to end. Otherwise the next check would pass simply because the
  // dialog is still busy.
  await waitFor(() => expect(screen.queryByLabelText('加载中')).toBeNull());
  expect(onRequestClose).not.toHaveBeenCalled();
  fireEvent.press(screen.getByText('完成1/9'));
  await waitFor(() => expect(onRequestClose).toHaveBeenCalledWith([expect.objectContaining({ width: 600 })]));
});

test('shows a spinner while a video is downloaded from iCloud', async () => {
  jest.replaceProperty(Platform, 'OS', 'ios');
  // Does nothing until the download starts and puts its own `resolve` here, so the test waits for
  // the spinner before calling it.
  let arrive = () => {};
  const film = addToAlbum({ filename: '吊装.mp4', mediaType: MediaType.VIDEO, duration: 15_000 });
  moveToCloud(film, () => new Promise(resolve => (arrive = resolve)));
  await openAlbum();
  fireEvent.press(await screen.findByRole('checkbox', { name: '视频6' }));
  await screen.findByLabelText('加载中');
  await act(async () => arrive());
  await screen.findByText('完成1/9');
  expect(screen.queryByLabelText('加载中')).toBeNull();
});

test('doesn’t report a missing permission while the permission dialog is open', async () => {
  setPermissionAnswer('album', 'denied');
  const answer = delayPermissionAnswer('album');
  render(<CameraLibraryModal visible />);
  // Gives the dialog the chance to show the hint too early, which the check below would then
  // notice.
  await act(async () => {});
  screen.getByText('我的相册');
  expect(screen.queryByText('去设置')).toBeNull();
  answer();
  await screen.findByText('去设置');
});
