import type { ViewStyle } from 'react-native';

/**
 * Prevents the browser from handling touch gestures, so that the element receives them. "none" disables all native
 * gestures, "pan-y" keeps vertical scrolling.
 */
export const getTouchActionStyle = (allowed: 'none' | 'pan-y') => ({ touchAction: allowed }) as ViewStyle;
