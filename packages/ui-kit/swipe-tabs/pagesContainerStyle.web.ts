import type { ViewStyle } from 'react-native';

/** Prevents browsers from scrolling to a focused element on another page, which would leave all pages misaligned. */
export const pagesContainerStyle = { overflow: 'clip' } as object as ViewStyle;
