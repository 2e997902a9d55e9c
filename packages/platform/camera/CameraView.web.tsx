/*
 * Shows the camera in a video element and takes photos and recordings from it. An effect opens a
 * stream for the chosen side and sound, attaches it to the element and stops it on cleanup. The
 * ref's methods start from that element, so photos and recordings fail until a stream is there.
 * Both end up as files in the cache directory, and callers get their paths.
 */
import { useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';
import { cacheDirectory } from '../files';
import { writeBlobToFile } from '../files/blobs';
import type { CameraSide, CameraViewProps } from './types';

/** Ignores `flash`, since browsers don't support it reliably. */
export function CameraView({ ref, side, audio, style, onReady, onError }: CameraViewProps) {
  const preview = useRef<HTMLVideoElement>(null);
  const recorder = useRef<MediaRecorder>(undefined);
  // Calls the latest onError without being a dependency of the effect. Otherwise, each new
  // callback would reopen the camera.
  const fail = useEffectEvent((error: Error) => onError?.(error));

  useEffect(() => {
    const video = preview.current;
    const opening = open(side, audio);
    opening.then(stream => {
      if (video) video.srcObject = stream;
    }, fail);
    return () => {
      // Waits for the opening, so that a stream which arrives only after unmounting or a change of
      // side is stopped too.
      opening.then(close, () => {});
    };
  }, [side, audio]);

  useImperativeHandle(ref, () => ({
    takePhoto: ({ quality = 1 } = {}) => takePhoto(preview.current, quality),
    record({ maxDuration } = {}) {
      const stream = preview.current?.srcObject;
      if (!(stream instanceof MediaStream)) throw new Error('The camera is not open');
      const started = new MediaRecorder(stream);
      recorder.current = started;
      return record(started, maxDuration);
    },
    // Leads to onstop, which resolves the promise that record() returned.
    stopRecording: () => recorder.current?.stop(),
  }));

  return (
    <View style={style}>
      <video
        ref={preview}
        autoPlay
        muted
        playsInline
        // Reports the camera as ready after the first frame has loaded. Before that, no photo can be taken.
        onLoadedData={onReady}
        style={{ width: '100%', height: '100%', objectFit: 'cover' }}
      />
    </View>
  );
}

async function open(side: CameraSide, audio: boolean) {
  const video = { facingMode: side === 'back' ? 'environment' : 'user', height: { ideal: 720 } };
  try {
    return await navigator.mediaDevices.getUserMedia({ video, audio });
  } catch (error) {
    if (!audio) throw error;
    // Records without sound if there is no microphone or no permission to use it.
    return navigator.mediaDevices.getUserMedia({ video });
  }
}

function close(stream: MediaStream) {
  // The camera stays in use until its tracks are stopped.
  for (const track of stream.getTracks()) track.stop();
}

async function keep(content: Blob, ending: string) {
  const path = `${cacheDirectory()}/camera/${crypto.randomUUID()}.${ending}`;
  await writeBlobToFile(path, content);
  return path;
}

async function takePhoto(video: HTMLVideoElement | null, quality: number) {
  // videoWidth is 0 until the metadata has loaded, so this covers a missing element and one
  // without a picture.
  if (!video?.videoWidth) throw new Error('The camera is not open');
  // Takes the stream's own size, not the displayed one: a stream of 1280 by 720 gives a photo of
  // 1280 by 720, even if the preview is cropped.
  const size = { width: video.videoWidth, height: video.videoHeight };
  const canvas = Object.assign(document.createElement('canvas'), size);
  canvas.getContext('2d')?.drawImage(video, 0, 0);
  const picture = await new Promise<Blob | null>(resolve => canvas.toBlob(resolve, 'image/jpeg', quality));
  if (!picture) throw new Error('The picture could not be written');
  return { path: await keep(picture, 'jpg'), ...size };
}

function record(recorder: MediaRecorder, maxDuration: number | undefined) {
  return new Promise<{ path: string }>((resolve, reject) => {
    const parts: Blob[] = [];
    // maxDuration is in seconds, so 15 stops the recorder after 15000 ms. Without it no timer is
    // set, and clearTimeout ignores the undefined limit.
    const limit = maxDuration && setTimeout(() => recorder.stop(), maxDuration * 1000);
    recorder.ondataavailable = ({ data }) => parts.push(data);
    recorder.onerror = () => reject(new Error('The recording failed'));
    // The recorder delivers its last data before this event, so the parts are complete here,
    // whether the timer or the caller stopped it.
    recorder.onstop = () => {
      clearTimeout(limit);
      // Compares only the start, since the type can name codecs after the container:
      // 'video/mp4;codecs=avc1' gives mp4.
      const ending = recorder.mimeType.startsWith('video/mp4') ? 'mp4' : 'webm';
      keep(new Blob(parts, { type: recorder.mimeType }), ending).then(path => resolve({ path }), reject);
    };
    recorder.start();
  });
}
