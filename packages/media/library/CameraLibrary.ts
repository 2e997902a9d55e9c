import { type AlbumAsset, getAssetDetail, listAlbumAssets, showPicturePermissionDialog } from '@pelloq/platform/album';
import { checkPermission } from '@pelloq/platform/permissions';
import { getOS, getOsVersion } from '@pelloq/platform/system';

/** Access to the pictures and videos in the phone's album. */
export const CameraLibrary = {
  authorizationCheck: () => checkPermission('album'),
  readPhotosByDefaultAsset: listAlbumAssets,
  getAssetItemDetail: getAssetDetail,
  /** Omits files that can't be read, such as photos that an iPhone has only in the cloud. */
  async getAssetItemsDetail(assets: AlbumAsset[]) {
    const details = await Promise.allSettled(assets.map(getAssetDetail));
    return details.flatMap(detail => (detail.status === 'fulfilled' ? [detail.value] : []));
  },
  getVideoAssetSize: async (asset: AlbumAsset) => (await getAssetDetail(asset)).size,
  /**
   * Whether to offer `showPickMoreImage`. Since iOS 14, users can limit the app's access to selected photos and later
   * add more.
   */
  shouldShowPickMoreImage: () => getOS() === 'ios' && Number.parseInt(getOsVersion(), 10) >= 14,
  showPickMoreImage: showPicturePermissionDialog,
};

/** Converts a video's duration to seconds. Android reports milliseconds, iOS seconds. */
export const videoDuration = (duration: number) => (getOS() === 'android' ? duration / 1000 : duration);
