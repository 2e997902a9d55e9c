import type { CameraHandle, PhotoOptions, RecordingOptions } from '@pelloq/platform/camera';
import { deleteFile } from '@pelloq/platform/files';
import { getFullFilePath } from '@pelloq/transfer/file-path';
import { useRef, useState } from 'react';
import { compressImageAsync } from '../library';
import type { PickerFileItem } from '../picked-file';

/** A compressed picture, or a recording with its length in seconds as `dur`. */
export type CameraResult = Pick<PickerFileItem, 'width' | 'height' | 'size' | 'filename' | 'originFileName' | 'dur'> & {
  path: string;
  type: 'photo' | 'video';
};

export type ShootingOptions = {
  /** In KB; a smaller picture isn't compressed. */
  compressSize?: number;
  /** Longest recording in seconds. */
  maxDur?: number;
  cameraOption?: PhotoOptions;
  videoOption?: RecordingOptions;
};

export type CameraActivity = 'idle' | 'recording' | 'processing';

/** Takes one shot at a time through the camera that `camera` is given to. One that fails can be tried again. */
export function useShooting(
  { compressSize = 300, maxDur = 20, cameraOption, videoOption }: ShootingOptions,
  onShot: (result: CameraResult) => void,
) {
  const camera = useRef<CameraHandle>(null);
  const stoppedAt = useRef<number>(undefined);
  const [activity, setActivity] = useState<CameraActivity>('idle');

  const shoot = (next: CameraActivity, take: (handle: CameraHandle) => Promise<CameraResult>) => {
    if (!camera.current || activity !== 'idle') return;
    setActivity(next);
    take(camera.current).then(onShot, () => setActivity('idle'));
  };

  return {
    camera,
    activity,

    takePhoto: () =>
      shoot('processing', async handle => {
        const photo = await handle.takePhoto({ quality: 1, ...cameraOption });
        const [{ path, ...compressed }] = await compressImageAsync([photo.path], compressSize);
        // Only the smaller copy is handed on; nobody would ever remove the other.
        if (compressed.filename !== lastSegment(photo.path)) deleteFile(photo.path).catch(() => {});
        return { ...compressed, path: getFullFilePath(path), type: 'photo', originFileName: lastSegment(photo.path) };
      }),

    /** Ends at the latest when the recording is as long as it may be. */
    startRecording: () =>
      shoot('recording', async handle => {
        const { maxDuration = maxDur } = videoOption ?? {};
        const startedAt = Date.now();
        stoppedAt.current = undefined;
        const { path } = await handle.record({ ...videoOption, maxDuration });
        const seconds = Math.floor(((stoppedAt.current ?? Date.now()) - startedAt) / 1000);
        return { path, type: 'video', filename: lastSegment(path), dur: Math.min(seconds, maxDuration) };
      }),

    stopRecording() {
      stoppedAt.current = Date.now();
      camera.current?.stopRecording();
    },
  };
}

const lastSegment = (path: string) => path.slice(path.lastIndexOf('/') + 1);
