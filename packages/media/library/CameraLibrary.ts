import { type AlbumAsset, getAssetDetail, listAssets, showMore } from '@pelloq/platform/album';
import { checkPermission } from '@pelloq/platform/permissions';
import { getOS, osVersion } from '@pelloq/platform/system';

/** The phone's photo library. */
export const CameraLibrary = {
  authorizationCheck: () => checkPermission('album'),
  readPhotosByDefaultAsset: listAssets,
  getAssetItemDetail: getAssetDetail,
  getAssetItemsDetail: (assets: AlbumAsset[]) => Promise.all(assets.map(getAssetDetail)),
  getVideoAssetSize: async (asset: AlbumAsset) => (await getAssetDetail(asset)).size,
  /** Only iOS 14 and later let the user show an app a part of the library. */
  shouldShowPickMoreImage: () => getOS() === 'ios' && Number.parseInt(osVersion(), 10) >= 14,
  showPickMoreImage: showMore,
};

/** Seconds, from a length as the library of each system counts it. */
export const videoDuration = (duration: number) => (getOS() === 'android' ? duration / 1000 : duration);
