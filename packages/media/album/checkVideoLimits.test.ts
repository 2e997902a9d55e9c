/*
 * Checks the duration and size limits of `checkVideoLimits`, and the message a refusal carries,
 * with the size lookup of `CameraLibrary` replaced by a spy.
 */
import { CameraLibrary } from '../library';
import { checkVideoLimits } from './checkVideoLimits';

const MB = 1024 * 1024;
const limits = { maxDur: 20, fileMaxSize: 10240 };

// Both limits are inclusive: exactly 10 MB is 10240 KB and passes, while one byte more is refused.
// The 20.5 s row has a tiny size, so only its duration can cause the refusal.
test.each([
  { seconds: 20, size: 10 * MB, reason: undefined },
  { seconds: 20.5, size: 1, reason: '该视频超过时长20s限制' },
  { seconds: 5, size: 10 * MB + 1, reason: '该视频超过大小限制(10.0M)' },
])('checkVideo rejects a video of $seconds s and $size bytes with: $reason', async ({ seconds, size, reason }) => {
  jest.spyOn(CameraLibrary, 'getVideoAssetSize').mockResolvedValue(size);
  // Android reports the duration in milliseconds.
  const video = { identifier: 'v', type: 'video', duration: seconds * 1000 } as const;
  const refusal = await checkVideoLimits(video, limits).then(
    () => undefined,
    error => error.message,
  );
  expect(refusal).toBe(reason);
});

test('checkVideo hides the system’s error message when a video can’t be read', async () => {
  jest.spyOn(CameraLibrary, 'getVideoAssetSize').mockRejectedValue(new Error('Missing AVAsset for video'));
  // Without a duration the video counts as 0 s, so the check gets as far as reading the size.
  await expect(checkVideoLimits({ identifier: 'v', type: 'video' }, limits)).rejects.toMatchObject({ message: '' });
});
