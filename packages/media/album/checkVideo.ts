import type { AlbumAsset } from '@pelloq/platform/album';
import { CameraLibrary, videoDuration } from '../library';
import { sizeLimitText } from '../picked-file';

export type VideoLimits = {
  /** Longest video in seconds. */
  maxDur: number;
  /** Largest video in KB. */
  fileMaxSize: number;
};

/** Rejects with the reason why a video can't be picked. */
export async function checkVideo(video: AlbumAsset, { maxDur, fileMaxSize }: VideoLimits) {
  if (videoDuration(video.duration ?? 0) > maxDur) throw new Error(`该视频超过时长${maxDur}s限制`);
  const size = await CameraLibrary.getVideoAssetSize(video).catch(cause => {
    // What a phone says of it is not meant for users.
    throw new Error('', { cause });
  });
  if (size / 1024 > fileMaxSize) throw new Error(`该视频超过大小限制(${sizeLimitText(fileMaxSize)})`);
}
