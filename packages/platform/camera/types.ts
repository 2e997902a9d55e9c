import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export type FlashMode = 'auto' | 'torch' | 'off';
export type CameraSide = 'back' | 'front';

export type PhotoOptions = {
  /** JPEG quality from 0 to 1. */
  quality?: number;
};

export type RecordingOptions = {
  /** Maximum length in seconds. */
  maxDuration?: number;
};

export type CameraHandle = {
  takePhoto(options?: PhotoOptions): Promise<{ path: string; width: number; height: number }>;
  /** Starts recording. Resolves when it is stopped or reaches `maxDuration`. */
  record(options?: RecordingOptions): Promise<{ path: string }>;
  stopRecording(): void;
};

export type CameraViewProps = {
  ref?: Ref<CameraHandle>;
  mode: 'photo' | 'video';
  side: CameraSide;
  flash: FlashMode;
  /** Records sound as well, which requests the microphone permission. */
  audio: boolean;
  style?: StyleProp<ViewStyle>;
  onReady?: () => void;
  onError?: (error: Error) => void;
};
