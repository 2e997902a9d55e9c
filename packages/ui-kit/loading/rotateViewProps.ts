import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export type RotateViewProps = {
  size: number;
  /** Milliseconds for one full turn. */
  duration: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};
