/*
 * Props of the video view, and the handle through which a parent controls playback.
 */
import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export type VideoHandle = { play(): void; pause(): void };

export type VideoViewProps = {
  ref?: Ref<VideoHandle>;
  /** Local path or web URL. */
  uri: string;
  /**
   * Browsers usually block this unless `muted` is set too.
   */
  autoPlay?: boolean;
  controls?: boolean;
  loop?: boolean;
  muted?: boolean;
  contentFit?: 'contain' | 'cover';
  style?: StyleProp<ViewStyle>;
  onEnd?: () => void;
  onError?: (error: Error) => void;
};
