import { type CameraHandle, CameraView } from '@pelloq/platform/camera';
import { cacheDirectory, readTextFile, writeBase64File, writeTextFile } from '@pelloq/platform/files';
import { compressImage, getImageSize } from '@pelloq/platform/image';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { Platform } from 'react-native';
import { allocatedObjects } from '../mocks/images';
import { type PermissionAnswer, setPermissionAnswer } from '../mocks/permissions';

const camera = createRef<CameraHandle>();

async function openCamera(mode: 'photo' | 'video', flash: 'auto' | 'torch' = 'torch') {
  const onReady = jest.fn();
  const onError = jest.fn();
  render(<CameraView ref={camera} mode={mode} side="front" flash={flash} audio {...{ onReady, onError }} />);
  await act(async () => {});
  const view = screen.UNSAFE_getByType('ViewManagerAdapter_ExpoCamera' as never);
  fireEvent(view, 'cameraReady');
  expect(onReady).toHaveBeenCalledTimes(1);
  fireEvent(view, 'mountError', { nativeEvent: { message: 'in use' } });
  expect(onError).toHaveBeenCalledWith(new Error('in use'));
  return view.props;
}

test('takes and compresses a photo', async () => {
  expect(await openCamera('photo', 'auto')).toMatchObject({ facing: 'front', flashMode: 'auto', enableTorch: false });
  screen.unmount();
  expect(await openCamera('photo')).toMatchObject({ flashMode: 'off', enableTorch: true });
  const photo = await camera.current?.takePhoto({ quality: 0.8 });
  if (!photo) throw new Error('No photo');
  expect(photo).toMatchObject({ width: 4000, height: 3000 });

  const compressed = await compressImage(photo.path);
  expect(compressed).toMatchObject({ width: 1440, height: 1080 });
  expect(await getImageSize(compressed.path)).toEqual({ width: 1440, height: 1080 });
  expect(await compressImage(compressed.path, { smallEnough: compressed.size })).toEqual(compressed);
  expect((await compressImage(compressed.path)).path).not.toBe(compressed.path);
  expect(allocatedObjects.size).toBe(0);
});

test.each([
  { what: 'a seal', colours: '\x06', rest: '', ending: 'png' },
  { what: 'a logo of few colours', colours: '\x03', rest: 'tRNS', ending: 'png' },
  { what: 'a screenshot', colours: '\x02', rest: '', ending: 'jpg' },
])(
  'keeps only transparent pictures as PNG, because JPEG would turn them black: $what',
  async ({ colours, rest, ending }) => {
    const path = `${cacheDirectory()}/picture.png`;
    await writeBase64File(path, btoa(`${'\x89PNG'.padEnd(25)}${colours}${rest} 4000x3000`));
    expect((await compressImage(path)).filename.split('.').at(-1)).toBe(ending);
  },
);

test('converts HEIC pictures of any size to JPEG', async () => {
  const path = `${cacheDirectory()}/IMG_0001.HEIC`;
  await writeTextFile(path, '800x600');
  expect((await compressImage(path, { smallEnough: 300 * 1024 })).filename).toMatch(/\.jpg$/);
});

test.each<[typeof Platform.OS, PermissionAnswer, string]>([
  ['android', 'granted', 'with sound'],
  ['android', 'denied', 'silent'],
  ['ios', 'granted', 'with sound'],
])('on %s records a widely playable video when the microphone permission is %s', async (system, answer, sound) => {
  jest.replaceProperty(Platform, 'OS', system);
  setPermissionAnswer('microphone', answer);
  expect(await openCamera('video')).toMatchObject({ videoQuality: '720p' });
  const recording = camera.current?.record({ maxDuration: 15 });
  camera.current?.stopRecording();
  expect(await readTextFile((await recording)?.path ?? '')).toBe(`${sound}, for everybody`);
});

test('stops recording at the maximum duration', async () => {
  await openCamera('video');
  jest.useFakeTimers();
  const onEnd = jest.fn();
  camera.current?.record({ maxDuration: 15 }).then(onEnd);
  await jest.advanceTimersByTimeAsync(14_999);
  expect(onEnd).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(1);
  expect(onEnd).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});
