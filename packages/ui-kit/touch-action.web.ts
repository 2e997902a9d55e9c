import type { ViewStyle } from 'react-native';

/** Keeps touch movements for the element that a browser would take for itself: all of them, or the sideways ones. */
export const touchAction = (left: 'none' | 'pan-y') => ({ touchAction: left }) as ViewStyle;
