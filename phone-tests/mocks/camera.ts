/*
 * Simulates the native camera of `expo-camera` by writing files instead of capturing anything. A
 * recording stays pending until `stopRecording` is called or its maximum duration has passed, and
 * only then creates its file. The text of that file tells whether it has sound and who can play
 * it.
 */
import type {
  Camera,
  CameraNativeProps,
  CameraPictureOptions,
  CameraRecordingOptions,
  CameraViewProps,
  CameraViewRef,
} from 'expo-camera';
import { Platform } from 'react-native';
import { writeFile } from './files';
import { writeImage } from './images';
import { createExpoCheck, createExpoRequest, isGranted } from './permissions';

type View = { props: CameraNativeProps & Pick<CameraViewProps, 'mode'> };

/**
 * Ends the current recording. Shared by all views, and does nothing before the first recording.
 */
let stop = () => {};

const view: Pick<CameraViewRef, 'takePicture' | 'record' | 'stopRecording'> & ThisType<View> = {
  async takePicture({ quality = 1 }: CameraPictureOptions) {
    if (quality > 1) throw new Error('Better than the camera can');
    const size = { width: 4000, height: 3000 };
    return { ...size, format: 'jpg', uri: writeImage(`cache/Camera/${Date.now()}.jpg`, size) };
  },
  async record({ maxDuration = 3600, codec = 'hvc1' }: CameraRecordingOptions = {}) {
    if (this.props.mode !== 'video') throw new Error('The camera takes pictures');
    // Only a recording with sound needs the microphone permission; a muted one works without it.
    if (!this.props.mute && !isGranted('microphone')) throw new Error('Missing permission: RECORD_AUDIO');
    await new Promise<void>(resolve => {
      stop = resolve;
      // Converts seconds to milliseconds. The timer keeps this recording's own `resolve`, so it
      // can't end a later one, and resolving twice has no effect.
      setTimeout(stop, maxDuration * 1000);
    });
    const sound = this.props.mute ? 'silent' : 'with sound';
    // By default, iOS records HEVC video, which many other devices can't play.
    const players = Platform.OS === 'ios' && codec !== 'avc1' ? 'for iPhones' : 'for everybody';
    return { uri: writeFile(`cache/Camera/${Date.now()}.mp4`, `${sound}, ${players}`) };
  },
  async stopRecording() {
    stop();
  },
};

export const ExpoCamera: Omit<typeof Camera, 'scanFromURLAsync'> & { ViewPrototypes: object } = {
  getCameraPermissionsAsync: createExpoCheck('camera'),
  requestCameraPermissionsAsync: createExpoRequest('camera'),
  getMicrophonePermissionsAsync: createExpoCheck('microphone'),
  requestMicrophonePermissionsAsync: createExpoRequest('microphone'),
  ViewPrototypes: { ExpoCamera: view },
};
