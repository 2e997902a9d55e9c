import {
  Asset,
  AssetField,
  type AssetMetadata,
  addListener,
  Album as ExpoAlbum,
  getPermissionsAsync,
  MediaType,
  presentPermissionsPicker,
  Query,
  requestPermissionsAsync,
} from 'expo-media-library';
import { Platform } from 'react-native';
import { getFileEntry, getFileUrl, getMimeType } from '../files';
import { onAppLifecycleChange } from '../system';
import type { AlbumApi, AlbumAsset, AssetDetail } from './types';

const mediaTypes = { photo: [MediaType.IMAGE], video: [MediaType.VIDEO], all: [MediaType.IMAGE, MediaType.VIDEO] };

/** Converts a duration from milliseconds to the unit of `AlbumAsset.duration`, which is seconds on iOS. */
const toDuration = (ms: number | null) => (ms === null ? undefined : Platform.OS === 'ios' ? ms / 1000 : ms);

const toAsset = ({ id, mediaType, duration }: Pick<AssetMetadata, 'id' | 'mediaType' | 'duration'>): AlbumAsset => ({
  identifier: id,
  type: mediaType === MediaType.VIDEO ? 'video' : 'photo',
  duration: toDuration(duration),
});

/**
 * Returns when a picture was taken or, if unknown, last modified. On Android, only photos taken by the camera have a
 * creation time.
 */
const getTime = ({ creationTime, modificationTime }: AssetMetadata) => creationTime ?? modificationTime ?? 0;

/**
 * On iOS, finding or creating an album requires access to the whole photo library, not only permission to add pictures.
 */
async function mayUseNamedAlbum() {
  if (Platform.OS !== 'ios') return true;
  if ((await getPermissionsAsync()).accessPrivileges === 'all') return true;
  if (!(await requestPermissionsAsync(true)).granted) throw new Error('The user keeps the album from the app');
  return false;
}

export const album: AlbumApi = {
  async listAlbumAssets({ type = 'all', ascending = true } = {}) {
    const found = await new Query().within(AssetField.MEDIA_TYPE, mediaTypes[type]).exeForMetadata();
    const sign = ascending ? 1 : -1;
    return found.sort((one, other) => sign * (getTime(one) - getTime(other))).map(toAsset);
  },

  async getAssetDetail(asset): Promise<AssetDetail> {
    const info = await new Asset(asset.identifier).getInfo();
    // Removes the metadata that iOS appends to a video's URI after a "#".
    const entry = await getFileEntry(Platform.OS === 'ios' ? info.uri.replace(/#.*$/, '') : info.uri).catch(
      () => undefined,
    );
    return {
      ...toAsset(info),
      path: entry?.path ?? '',
      filename: info.filename,
      size: entry?.size ?? 0,
      pixelWidth: info.width,
      pixelHeight: info.height,
      mime: getMimeType(info.filename),
      modificationDate: info.modificationTime ?? undefined,
    };
  },

  onAlbumChange(listener) {
    const subscription = addListener(() => listener());
    // Also calls the listener when the user returns to the app, since Android sends no event when the user grants
    // access to more pictures in the system dialog.
    const stopWatching = onAppLifecycleChange(state => state === 'active' && listener());
    return () => {
      subscription.remove();
      stopWatching();
    };
  },

  showPicturePermissionDialog: () => presentPermissionsPicker(),

  async saveToAlbum(path, options = {}) {
    const albumName = (await mayUseNamedAlbum()) ? options.albumName : undefined;
    const target = albumName ? await ExpoAlbum.get(albumName) : null;
    const asset = await Asset.create(await getFileUrl(path), target ?? undefined);
    if (albumName && !target) await ExpoAlbum.create(albumName, [asset]);
    return asset.id;
  },
};
