import type { Camera, CameraNativeProps, CameraRecordingOptions, CameraViewProps, CameraViewRef } from 'expo-camera';
import { writeFile } from './files';
import { writePicture } from './pictures';
import { checkForExpo, isGranted, requestForExpo } from './rights';

type View = { props: CameraNativeProps & Pick<CameraViewProps, 'mode'> };

/**
 * Does nothing until a recording puts its own resolver here, so stopping without one is harmless.
 */
let stop = () => {};

/**
 * The methods read `this.props` of the view they are called on, so they can't be arrow functions.
 */
const view: Pick<CameraViewRef, 'takePicture' | 'record' | 'stopRecording'> & ThisType<View> = {
  async takePicture() {
    const size = { width: 4000, height: 3000 };
    return { ...size, format: 'jpg', uri: writePicture(`cache/Camera/${Date.now()}.jpg`, size) };
  },
  async record({ maxDuration = 3600 }: CameraRecordingOptions = {}) {
    if (this.props.mode !== 'video') throw new Error('The camera takes pictures');
    if (!this.props.mute && !isGranted('microphone')) throw new Error('Missing permission: RECORD_AUDIO');
    await new Promise<void>(resolve => {
      stop = resolve;
      // In milliseconds, so the default of 3600 seconds waits 3,600,000. The timer keeps its own
      // resolver: firing after an early stop it changes nothing, and it can't end a later
      // recording.
      setTimeout(stop, maxDuration * 1000);
    });
    return { uri: writeFile(`cache/Camera/${Date.now()}.mp4`, this.props.mute ? 'silent' : 'with sound') };
  },
  async stopRecording() {
    stop();
  },
};

export const ExpoCamera: Omit<typeof Camera, 'scanFromURLAsync'> & { ViewPrototypes: object } = {
  getCameraPermissionsAsync: checkForExpo('camera'),
  requestCameraPermissionsAsync: requestForExpo('camera'),
  getMicrophonePermissionsAsync: checkForExpo('microphone'),
  requestMicrophonePermissionsAsync: requestForExpo('microphone'),
  ViewPrototypes: { ExpoCamera: view },
};
