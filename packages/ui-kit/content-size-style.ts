import type { ViewStyle } from 'react-native';

/**
 * Makes a view as large as its content, even if its style has `flex: 1`. Phones only read `flex`, browsers the other
 * properties.
 */
export const contentSizeStyle = { flex: 0, flexGrow: 0, flexShrink: 0, flexBasis: 'auto' } satisfies ViewStyle;
