import type { ImageResizeMode, StyleProp, ViewStyle } from 'react-native';

export type MediaKind = 'photo' | 'video';

/** A picture or video in the phone's media library. */
export type AlbumAsset = {
  identifier: string;
  type: MediaKind;
  /** Duration of a video, in milliseconds on Android and in seconds on iOS. */
  duration?: number;
};

export type AssetDetail = AlbumAsset & {
  /** Path of a readable file, or an empty string if the asset can't be read. */
  path: string;
  filename: string;
  size: number;
  pixelWidth: number;
  pixelHeight: number;
  mime?: string;
  /** Unix time in milliseconds. */
  modificationDate?: number;
};

export type AssetImageProps = {
  asset: AlbumAsset;
  style?: StyleProp<ViewStyle>;
  resizeMode?: ImageResizeMode;
};

/**
 * Access to the media library. Requires the "album" permission; in a browser, requesting it lets the user select
 * pictures.
 */
export type AlbumApi = {
  listAlbumAssets(options?: { type?: MediaKind | 'all'; ascending?: boolean }): Promise<AlbumAsset[]>;
  getAssetDetail(asset: AlbumAsset): Promise<AssetDetail>;
  /** Calls the listener when the media library changes. Returns the unsubscribe function. */
  onAlbumChange(listener: () => void): () => void;
  /** Opens the system's dialog in which the user selects more pictures for an app with limited access. */
  showPicturePermissionDialog(): Promise<void>;
  /** Saves a local picture or video to the media library and returns its identifier. */
  saveToAlbum(path: string, options?: { type?: MediaKind; albumName?: string }): Promise<string>;
};
