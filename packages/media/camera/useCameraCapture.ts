import type { CameraHandle, PhotoOptions, RecordingOptions } from '@pelloq/platform/camera';
import { deleteFile } from '@pelloq/platform/files';
import { getFullFilePath } from '@pelloq/transfer/file-path';
import { useRef, useState } from 'react';
import { compressImageAsync } from '../library';
import type { PickerFileItem } from '../picked-file';

/** Compressed photo, or a video with its duration in seconds as `dur`. */
export type CameraResult = Pick<PickerFileItem, 'width' | 'height' | 'size' | 'filename' | 'originFileName' | 'dur'> & {
  path: string;
  type: 'photo' | 'video';
};

export type CameraCaptureOptions = {
  /** Size in KB above which photos are compressed. */
  compressSize?: number;
  /** Maximum duration of a video in seconds. */
  maxDur?: number;
  cameraOption?: PhotoOptions;
  videoOption?: RecordingOptions;
};

export type CameraStatus = 'idle' | 'recording' | 'processing';

/** Takes photos and records videos, one at a time. Pass the returned `camera` ref to the `CameraView`. */
export function useCameraCapture(
  { compressSize = 300, maxDur = 20, cameraOption, videoOption }: CameraCaptureOptions,
  onShot: (result: CameraResult) => void,
) {
  const camera = useRef<CameraHandle>(null);
  const stoppedAt = useRef<number>(undefined);
  const [activity, setActivity] = useState<CameraStatus>('idle');

  const shoot = (next: CameraStatus, take: (handle: CameraHandle) => Promise<CameraResult>) => {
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
        // Deletes the original, because only the compressed copy is used from now on.
        if (compressed.filename !== lastSegment(photo.path)) deleteFile(photo.path).catch(() => {});
        return { ...compressed, path: getFullFilePath(path), type: 'photo', originFileName: lastSegment(photo.path) };
      }),

    /** Records until `stopRecording` is called or the maximum duration is reached. */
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
