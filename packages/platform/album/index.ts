import { album } from './album';

export { AssetImage } from './AssetImage';
export type * from './types';

export const { listAlbumAssets, getAssetDetail, onAlbumChange, showPicturePermissionDialog, saveToAlbum } = album;
