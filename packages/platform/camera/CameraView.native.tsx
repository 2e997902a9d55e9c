/*
 * Wraps the expo-camera view and offers photos and recordings through the ref. The ref's object is
 * created once, and its methods look up the camera when they are called. Sound depends on a
 * permission that is requested separately, and the view stays muted until it is granted.
 */
import { Camera, CameraView as NativeCamera } from 'expo-camera';
import { useEffect, useImperativeHandle, useRef, useState } from 'react';
import { Platform } from 'react-native';
import type { CameraViewProps } from './types';

export function CameraView({ ref, mode, side, flash, audio, style, onReady, onError }: CameraViewProps) {
  const camera = useRef<NativeCamera>(null);

  const [hasMicrophone, setHasMicrophone] = useState(false);

  // Photos need no sound, so the user isn't asked for the microphone before the mode is video.
  const withSound = audio && mode === 'video';
  useEffect(() => {
    if (!withSound) return;
    // A failed request leaves hasMicrophone false, so that recording remains possible without
    // sound.
    Camera.requestMicrophonePermissionsAsync().then(
      ({ granted }) => setHasMicrophone(granted),
      () => {},
    );
  }, [withSound]);

  useImperativeHandle(
    ref,
    () => ({
      async takePhoto({ quality = 1 } = {}) {
        const picture = await camera.current?.takePictureAsync({
          quality,
          exif: false,
          base64: false,
          // Allows a smaller picture if the phone has little free memory. Otherwise, taking the picture would fail.
          maxDownsampling: 4,
        });
        // Reached if the view isn't mounted as well as if the camera returns no picture.
        if (!picture) throw new Error('The camera is not open');
        return { path: picture.uri, width: picture.width, height: picture.height };
      },
      async record({ maxDuration } = {}) {
        // Asks for H.264 on iOS. Elsewhere, undefined leaves the choice to the library.
        const codec = Platform.OS === 'ios' ? 'avc1' : undefined;
        const recording = await camera.current?.recordAsync({ maxDuration, codec });
        if (!recording) throw new Error('The camera is not open');
        return { path: recording.uri };
      },
      stopRecording: () => camera.current?.stopRecording(),
    }),
    [],
  );

  return (
    <NativeCamera
      ref={camera}
      mode={mode === 'photo' ? 'picture' : 'video'}
      facing={side}
      flash={flash === 'auto' ? 'auto' : 'off'}
      enableTorch={flash === 'torch'}
      // Android records nothing if sound is on without microphone permission.
      mute={!audio || !hasMicrophone}
      videoQuality="720p"
      style={style}
      onCameraReady={onReady}
      onMountError={({ message }) => onError?.(new Error(message))}
    />
  );
}
