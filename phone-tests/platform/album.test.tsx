import { AssetImage, getAssetDetail, listAlbumAssets, onAlbumChange, saveToAlbum } from '@pelloq/platform/album';
import { cacheDirectory, readTextFile, writeTextFile } from '@pelloq/platform/files';
import { requestPermission } from '@pelloq/platform/permissions';
import { render, screen } from '@testing-library/react-native';
import { MediaType } from 'expo-media-library';
import { DeviceEventEmitter, Platform } from 'react-native';
import { addToAlbum, albumEntries, limitAlbumAccess } from '../mocks/album';
import { setPermissionAnswer } from '../mocks/permissions';

test('lists and reads the album after the user has granted access', async () => {
  addToAlbum({ filename: '工地.jpg', mediaType: MediaType.IMAGE });
  addToAlbum({ filename: '验收.mp4', mediaType: MediaType.VIDEO, duration: 15_000 });
  expect(await listAlbumAssets()).toEqual([]);
  await requestPermission('album');

  const [newest, oldest] = await listAlbumAssets({ ascending: false });
  expect([newest?.type, oldest?.type]).toEqual(['video', 'photo']);
  expect(await listAlbumAssets({ type: 'video' })).toEqual([newest]);
  if (!oldest) throw new Error('No picture');

  render(<AssetImage asset={oldest} resizeMode="cover" />);
  const { source, contentFit } = screen.UNSAFE_getByType('ViewManagerAdapter_ExpoImage' as never).props;
  expect({ source, contentFit }).toMatchObject({ source: [{ uri: oldest.identifier }], contentFit: 'cover' });

  const detail = await getAssetDetail(oldest);
  expect(detail).toMatchObject({ filename: '工地.jpg', size: 10, pixelWidth: 4000, mime: 'image/jpeg' });
  expect(await readTextFile(detail.path)).toBe('工地.jpg');
});

test('saves pictures to the app’s own album and notifies listeners', async () => {
  await requestPermission('album');
  const onChange = jest.fn();
  const stop = onAlbumChange(onChange);
  for (const name of ['first.jpg', 'second.jpg']) {
    await writeTextFile(`${cacheDirectory()}/${name}`, name);
    const id = await saveToAlbum(`${cacheDirectory()}/${name}`, { albumName: 'Vantrelo' });
    expect(albumEntries.find(entry => entry.id === id)).toMatchObject({ filename: name, album: 'Vantrelo' });
    expect((await listAlbumAssets()).at(-1)?.identifier).toBe(id);
  }
  expect(onChange).toHaveBeenCalledTimes(2);
  // Android sends no event when the user gives the app access to more pictures.
  DeviceEventEmitter.emit('appStateDidChange', { app_state: 'active' });
  expect(onChange).toHaveBeenCalledTimes(3);
  stop();
});

test('saves pictures on iOS with limited or no album access, unless adding is denied too', async () => {
  jest.replaceProperty(Platform, 'OS', 'ios');
  const path = `${cacheDirectory()}/saved.jpg`;
  await writeTextFile(path, 'saved');
  const save = async () => {
    const id = await saveToAlbum(path, { albumName: 'Shared' });
    expect(albumEntries.find(entry => entry.id === id)).toMatchObject({ filename: 'saved.jpg', album: undefined });
  };
  await requestPermission('album');
  limitAlbumAccess();
  await save();
  setPermissionAnswer('album', 'blocked');
  await save();

  setPermissionAnswer('adding to the album', 'denied');
  await expect(saveToAlbum(path)).rejects.toThrow();
});

test('reads videos and returns their duration in the system’s unit', async () => {
  addToAlbum({ filename: '巡检.mp4', mediaType: MediaType.VIDEO, duration: 15_000 });
  setPermissionAnswer('album', 'granted');
  await requestPermission('album');
  const durationOn = async (system: typeof Platform.OS) => {
    jest.replaceProperty(Platform, 'OS', system);
    const [video] = await listAlbumAssets({ type: 'video', ascending: false });
    if (!video) throw new Error('No video');
    expect(await readTextFile((await getAssetDetail(video)).path)).toBe('巡检.mp4');
    return video.duration;
  };
  expect([await durationOn('android'), await durationOn('ios')]).toEqual([15_000, 15]);
});
