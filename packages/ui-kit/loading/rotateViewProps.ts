/*
 * Declares the props that the native and the web version of RotateView share.
 */
import type { ReactNode } from 'react';
import type { AccessibilityProps, StyleProp, ViewStyle } from 'react-native';

export type RotateViewProps = AccessibilityProps & {
  size: number;
  /** Milliseconds of one rotation. */
  duration: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};
