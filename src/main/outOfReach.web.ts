import type { ViewStyle } from 'react-native';

/** The Tab key would lead into the tabs below the open one, and the page would slide there. */
export const outOfReach = { visibility: 'hidden' } as ViewStyle;
