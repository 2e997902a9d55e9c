import type { ViewStyle } from 'react-native';

/** As large as what it holds, over a style with `flex: 1`. A phone goes by `flex` alone, a browser by the others. */
export const ownSize = { flex: 0, flexGrow: 0, flexShrink: 0, flexBasis: 'auto' } satisfies ViewStyle;
