import type { ViewStyle } from 'react-native';

/** React Native has no such style. It isn't needed, since only browsers handle touch gestures themselves. */
export const touchAction = (_left: 'none' | 'pan-y'): ViewStyle => ({});
