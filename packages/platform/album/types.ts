import type { ImageResizeMode, StyleProp, ViewStyle } from 'react-native';

export type MediaKind = 'photo' | 'video';

/** A picture or video in the phone's media library. */
export type AlbumAsset = {
  identifier: string;
  type: MediaKind;
  /** Of a video, as the library counts: milliseconds on Android, seconds on iOS. */
  duration?: number;
};

export type AssetDetail = AlbumAsset & {
  /** A readable file; empty when the asset can't be read. */
  path: string;
  filename: string;
  size: number;
  pixelWidth: number;
  pixelHeight: number;
  mime?: string;
  /** Milliseconds since 1970. */
  modificationDate?: number;
};

export type AssetImageProps = {
  asset: AlbumAsset;
  style?: StyleProp<ViewStyle>;
  resizeMode?: ImageResizeMode;
};

/** Access to the media library. Requires the "album" permission; in a browser, requesting it lets the user select pictures. */
export type Album = {
  listAssets(options?: { type?: MediaKind | 'all'; ascending?: boolean }): Promise<AlbumAsset[]>;
  getAssetDetail(asset: AlbumAsset): Promise<AssetDetail>;
  /** Returns the function that ends the listening. */
  onAlbumChange(listener: () => void): () => void;
  /** Lets the user show the app more of the library, where the system limits it. */
  showMore(): Promise<void>;
  /** Adds a local picture or video to the library; resolves with its identifier. */
  saveToAlbum(path: string, options?: { type?: MediaKind; albumName?: string }): Promise<string>;
};
