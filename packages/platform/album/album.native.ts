import {
  Asset,
  AssetField,
  type AssetMetadata,
  addListener,
  Album as ExpoAlbum,
  MediaType,
  presentPermissionsPicker,
  Query,
} from 'expo-media-library';
import { Platform } from 'react-native';
import { getEntry, mimeTypeOf, toLoadable } from '../files';
import type { Album, AlbumAsset, AssetDetail } from './types';

const mediaTypes = { photo: [MediaType.IMAGE], video: [MediaType.VIDEO], all: [MediaType.IMAGE, MediaType.VIDEO] };

/** The library module counts milliseconds on both systems. */
const toDuration = (ms: number | null) => (ms === null ? undefined : Platform.OS === 'ios' ? ms / 1000 : ms);

const toAsset = ({ id, mediaType, duration }: Pick<AssetMetadata, 'id' | 'mediaType' | 'duration'>): AlbumAsset => ({
  identifier: id,
  type: mediaType === MediaType.VIDEO ? 'video' : 'photo',
  duration: toDuration(duration),
});

export const album: Album = {
  async listAssets({ type = 'all', ascending = true } = {}) {
    const found = await new Query()
      .within(AssetField.MEDIA_TYPE, mediaTypes[type])
      .orderBy({ key: AssetField.CREATION_TIME, ascending })
      .exeForMetadata();
    return found.map(toAsset);
  },

  async getAssetDetail(asset): Promise<AssetDetail> {
    const info = await new Asset(asset.identifier).getInfo();
    const entry = await getEntry(info.uri).catch(() => undefined);
    return {
      ...toAsset(info),
      path: entry?.path ?? '',
      filename: info.filename,
      size: entry?.size ?? 0,
      pixelWidth: info.width,
      pixelHeight: info.height,
      mime: mimeTypeOf(info.filename),
      modificationDate: info.modificationTime ?? undefined,
    };
  },

  onAlbumChange(listener) {
    const subscription = addListener(() => listener());
    return () => subscription.remove();
  },

  showMore: () => presentPermissionsPicker(),

  async saveToAlbum(path, { albumName } = {}) {
    const target = albumName ? await ExpoAlbum.get(albumName) : null;
    const asset = await Asset.create(await toLoadable(path), target ?? undefined);
    if (albumName && !target) await ExpoAlbum.create(albumName, [asset]);
    return asset.id;
  },
};
