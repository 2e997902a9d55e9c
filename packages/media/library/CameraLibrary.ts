import { type AlbumAsset, getAssetDetail, listAssets, showMore } from '@pelloq/platform/album';
import { checkPermission } from '@pelloq/platform/permissions';
import { getOS, osVersion } from '@pelloq/platform/system';

/** The phone's photo library. */
export const CameraLibrary = {
  authorizationCheck: () => checkPermission('album'),
  readPhotosByDefaultAsset: listAssets,
  getAssetItemDetail: getAssetDetail,
  /** Without those that can't be had, such as photos that an iPhone keeps in the cloud alone. */
  async getAssetItemsDetail(assets: AlbumAsset[]) {
    const details = await Promise.allSettled(assets.map(getAssetDetail));
    return details.flatMap(detail => (detail.status === 'fulfilled' ? [detail.value] : []));
  },
  getVideoAssetSize: async (asset: AlbumAsset) => (await getAssetDetail(asset)).size,
  /** Only iOS 14 and later let the user show an app a part of the library. */
  shouldShowPickMoreImage: () => getOS() === 'ios' && Number.parseInt(osVersion(), 10) >= 14,
  showPickMoreImage: showMore,
};

/** Seconds, from a length as the library of each system counts it. */
export const videoDuration = (duration: number) => (getOS() === 'android' ? duration / 1000 : duration);
