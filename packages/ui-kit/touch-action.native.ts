import type { ViewStyle } from 'react-native';

/**
 * React Native has no `touchAction` style and doesn't need one, since only browsers handle touch gestures themselves.
 */
export const getTouchActionStyle = (_left: 'none' | 'pan-y'): ViewStyle => ({});
