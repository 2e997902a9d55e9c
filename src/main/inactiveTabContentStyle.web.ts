import type { ViewStyle } from 'react-native';

/** Style that hides inactive tabs. Otherwise the Tab key would move the focus into them and scroll the page there. */
export const inactiveTabContentStyle = { visibility: 'hidden' } as ViewStyle;
