import { phoneSettings, recordCall } from '../browser-phone';
import { type FileEntry, getEntry, mimeTypeOf, toLoadable } from '../files';
import { readBlob } from '../files/blobs';
import { getImageSize } from '../image';
import { addToLibrary, letAppSeeMore, listLibrary, onLibraryChange } from './library';
import { measureVideo } from './measureVideo';
import type { Album, AlbumAsset, AssetDetail, MediaKind } from './types';

const getMediaKind = (filename: string): MediaKind => (mimeTypeOf(filename).startsWith('video/') ? 'video' : 'photo');

async function measure(path: string, type: MediaKind) {
  if (type === 'photo') return { ...(await getImageSize(path)), duration: undefined };
  const { duration, ...size } = await measureVideo(await toLoadable(path));
  return { ...size, duration: phoneSettings.os === 'android' ? Math.round(duration * 1000) : duration };
}

async function toAsset({ path, filename }: FileEntry): Promise<AlbumAsset> {
  const type = getMediaKind(filename);
  if (type === 'photo') return { identifier: path, type };
  // A video that the browser can't read must not prevent the others from being listed.
  const measured = await measure(path, type).catch(() => undefined);
  return { identifier: path, type, duration: measured?.duration };
}

async function toDetail(path: string): Promise<AssetDetail> {
  const { filename, size, lastModified } = await getEntry(path);
  const type = getMediaKind(filename);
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
    mime: mimeTypeOf(filename),
    modificationDate: lastModified,
  };
}

export const album: Album = {
  async listAssets({ type = 'all', ascending = true } = {}) {
    const wanted = (await listLibrary()).filter(({ filename }) => type === 'all' || getMediaKind(filename) === type);
    return Promise.all((ascending ? wanted : wanted.reverse()).map(toAsset));
  },
  getAssetDetail: asset => toDetail(asset.identifier),
  onAlbumChange: onLibraryChange,
  showMore: letAppSeeMore,
  async saveToAlbum(path, options) {
    recordCall('album', 'saveToAlbum', path, options);
    return addToLibrary((await getEntry(path)).filename, await readBlob(path));
  },
};
