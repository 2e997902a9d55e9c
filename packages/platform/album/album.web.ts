/*
 * Serves the album API in a browser from a directory of stored files, with each file's path as the
 * asset's identifier. Listing turns file entries into light assets and measures only the videos
 * among them, while asking for details reads one file entry again and measures photos too. Saving
 * copies a file's content into the same library, which then notifies the subscribers.
 */
import { recordNativeCall, simulatedPhoneSettings } from '../browser-phone';
import { type FileEntry, getFileEntry, getFileUrl, getMimeType } from '../files';
import { readFileAsBlob } from '../files/blobs';
import { getImageSize } from '../image';
import { addPicturesFromComputer, addToMediaLibrary, listMediaLibrary, onMediaLibraryChange } from './mediaLibrary';
import { readVideoMetadata } from './readVideoMetadata';
import type { AlbumApi, AlbumAsset, AssetDetail, MediaKind } from './types';

const getMediaKind = (filename: string): MediaKind => (getMimeType(filename).startsWith('video/') ? 'video' : 'photo');

async function measure(path: string, type: MediaKind) {
  if (type === 'photo') return { ...(await getImageSize(path)), duration: undefined };
  const { duration, ...size } = await readVideoMetadata(await getFileUrl(path));
  // The metadata is in seconds, but Android assets carry milliseconds: 2.5 becomes 2500 if Android
  // is simulated and stays 2.5 otherwise.
  return { ...size, duration: simulatedPhoneSettings.os === 'android' ? Math.round(duration * 1000) : duration };
}

async function toAsset({ path, filename }: FileEntry): Promise<AlbumAsset> {
  const type = getMediaKind(filename);
  if (type === 'photo') return { identifier: path, type };
  // A video that the browser can't read must not prevent the others from being listed.
  const measured = await measure(path, type).catch(() => undefined);
  return { identifier: path, type, duration: measured?.duration };
}

async function toDetail(path: string): Promise<AssetDetail> {
  const { filename, size, lastModified } = await getFileEntry(path);
  const type = getMediaKind(filename);
  // Unlike in the list, a failed measurement rejects the whole call, since the detail must contain
  // a width and a height.
  const { width, height, duration } = await measure(path, type);
  return {
    identifier: path,
    type,
    duration,
    path,
    filename,
    size,
    pixelWidth: width,
    pixelHeight: height,
    mime: getMimeType(filename),
    modificationDate: lastModified,
  };
}

export const album: AlbumApi = {
  async listAlbumAssets({ type = 'all', ascending = true } = {}) {
    const wanted = (await listMediaLibrary()).filter(
      ({ filename }) => type === 'all' || getMediaKind(filename) === type,
    );
    // reverse() works in place, here on the array that filter() has just made. Promise.all keeps
    // the order, however long each video takes to measure.
    return Promise.all((ascending ? wanted : wanted.reverse()).map(toAsset));
  },
  getAssetDetail: asset => toDetail(asset.identifier),
  onAlbumChange: onMediaLibraryChange,
  showPicturePermissionDialog: addPicturesFromComputer,
  async saveToAlbum(path, options) {
    recordNativeCall('album', 'saveToAlbum', path, options);
    return addToMediaLibrary((await getFileEntry(path)).filename, await readFileAsBlob(path));
  },
};
