import type { AlbumAsset } from '@pelloq/platform/album';
import { CameraLibrary, videoDuration } from '../library';
import { formatSizeLimit } from '../picked-file';

export type VideoLimits = {
  /** Maximum duration of a video in seconds. */
  maxDur: number;
  /** Maximum size of a video in KB. */
  fileMaxSize: number;
};

/** Rejects with a message for the user if a video is too long or too large. */
export async function checkVideoLimits(video: AlbumAsset, { maxDur, fileMaxSize }: VideoLimits) {
  if (videoDuration(video.duration ?? 0) > maxDur) throw new Error(`该视频超过时长${maxDur}s限制`);
  const size = await CameraLibrary.getVideoAssetSize(video).catch(cause => {
    // The system's error message is technical and in English, so it isn't shown to users.
    throw new Error('', { cause });
  });
  if (size / 1024 > fileMaxSize) throw new Error(`该视频超过大小限制(${formatSizeLimit(fileMaxSize)})`);
}
