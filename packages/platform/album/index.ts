import { album } from './album';

export { AssetImage } from './AssetImage';
export type * from './types';

export const { listAssets, getAssetDetail, onAlbumChange, showMore, saveToAlbum } = album;
