import type { ViewStyle } from 'react-native';

/** A phone has no such style, and leaves touches alone. */
export const touchAction = (_left: 'none' | 'pan-y'): ViewStyle => ({});
