import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export type FlashMode = 'auto' | 'torch' | 'off';
export type CameraSide = 'back' | 'front';

export type PhotoOptions = {
  /** From 0 to 1. */
  quality?: number;
};

export type RecordingOptions = {
  /** In seconds. */
  maxDuration?: number;
};

export type CameraHandle = {
  takePhoto(options?: PhotoOptions): Promise<{ path: string; width: number; height: number }>;
  /** Resolves when the recording is stopped or reaches its limit. */
  record(options?: RecordingOptions): Promise<{ path: string }>;
  stopRecording(): void;
};

export type CameraViewProps = {
  ref?: Ref<CameraHandle>;
  mode: 'photo' | 'video';
  side: CameraSide;
  flash: FlashMode;
  /** Whether a recording has sound; asks for the microphone. */
  audio: boolean;
  style?: StyleProp<ViewStyle>;
  onReady?: () => void;
  onError?: (error: Error) => void;
};
