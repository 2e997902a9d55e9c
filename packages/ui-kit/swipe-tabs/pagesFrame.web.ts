import type { ViewStyle } from 'react-native';

/** A browser scrolls to what gets the focus even where nothing shows a scroll bar, and all pages would stay askew. */
export const pagesFrame = { overflow: 'clip' } as object as ViewStyle;
