import type { ImageResizeMode, StyleProp, ViewStyle } from 'react-native';

export type MediaKind = 'photo' | 'video';

/** One picture or video of the phone's library, as the list of it shows. */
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

/** Reading takes the permission "album". In a browser the request for it asks which pictures the app may see. */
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
