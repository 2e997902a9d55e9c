import type { ViewStyle } from 'react-native';

/** Style that hides inactive tabs. Otherwise the Tab key would move the focus into them and scroll the page there. */
export const hiddenTabStyle = { visibility: 'hidden' } as ViewStyle;
