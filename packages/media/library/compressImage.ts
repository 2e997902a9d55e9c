import type { AlbumAsset, AssetDetail } from '@pelloq/platform/album';
import { getMimeType } from '@pelloq/platform/files';
import { type CompressedImage, compressImage as compressPicture } from '@pelloq/platform/image';
import { getFullFilePath } from '@pelloq/transfer/file-path';
import { CameraLibrary, videoDuration } from './CameraLibrary';

/**
 * Compresses local pictures and returns them in the same order. The longer side of a result has at most `reqWidth`
 * pixels, the shorter one `reqHeight`. Pictures within these limits are returned unchanged if they have at most
 * `ignoreBy` KB and aren't HEIC photos.
 */
export async function compressImageAsync(paths: string[] = [], ignoreBy = 500, reqWidth = 1920, reqHeight = 1080) {
  const compressed: CompressedImage[] = [];
  // Compressed one by one, because several full-size pictures at once can exceed the app's memory limit.
  for (const path of paths) {
    compressed.push(await compressPicture(path, { maxSides: [reqWidth, reqHeight], smallEnough: ignoreBy * 1024 }));
  }
  return compressed;
}

/** Prepares files from the album for an upload: compresses pictures and omits unreadable files. */
export async function compressImage(assets: AlbumAsset[] = [], ignoreBy?: number) {
  if (assets.length === 0) throw new Error('没有选择有效的图片/视频');
  const readable = (await CameraLibrary.getAssetItemsDetail(assets)).filter(({ path }) => path);
  if (readable.length === 0) throw new Error('没有获取到图片/视频真实路径');

  const photos = readable.filter(({ type }) => type === 'photo');
  const compressed = await compressImageAsync(
    photos.map(({ path }) => path),
    ignoreBy,
  ).catch(cause => {
    throw new Error('压缩图片出错', { cause });
  });
  return readable.map(detail => toPickedAsset(detail, compressed[photos.indexOf(detail)]));
}

function toPickedAsset(detail: AssetDetail, compressed?: CompressedImage) {
  const { path, filename, size, width, height } = compressed ?? {
    ...detail,
    width: detail.pixelWidth,
    height: detail.pixelHeight,
  };
  return {
    ...detail,
    path: getFullFilePath(path),
    filename,
    mime: getMimeType(filename),
    originFileName: detail.filename,
    size,
    width,
    height,
    duration: videoDuration(detail.duration ?? 0),
  };
}
