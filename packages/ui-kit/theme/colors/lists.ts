/*
 * Defines the light and dark colors of lists, cells, collapsible sections and dividers. A dark
 * theme is either the light object itself or a copy of it with some colors replaced, so new keys
 * in a light theme reach the dark one without further work.
 */
import { Ribs, Text, Theme } from '../palette';

export const listLightTheme = {
  refreshControlColor: '#166EFB',
  loadingColor: '#888888',
  footerTextColor: '#555',
  queryLoadingColor: '#76797F',
  queryLoadingTextColor: '#76797F',
};
export const listDarkTheme = listLightTheme;

export const CellLightTheme = {
  titleColor: Text.Primary,
  subTitleColor: Text.Subordinate,
  valueColor: Text.Subordinate,
  iconFontColor: Theme.Primary,
};
/**
 * Subtitle and value keep their light colors.
 */
export const CellDarkTheme = { ...CellLightTheme, titleColor: Text.White, iconFontColor: Theme.LightGray };

export const CollapseLightTheme = {
  headerBackgroundColor: Theme.White,
  headerBorderBottomColor: Ribs.Divider,
  titleColor: Text.Primary,
  subTitleColor: Text.Subordinate,
  contentBackgroundColor: Theme.White,
  contentTextColor: Text.Subordinate,
  disabledColor: Text.Tip,
};
/**
 * The header border, the subtitle, the content text and the disabled color aren't replaced, so
 * they are the same in both themes.
 */
export const CollapseDarkTheme = {
  ...CollapseLightTheme,
  headerBackgroundColor: Theme.Gray,
  contentBackgroundColor: Theme.Gray,
  titleColor: Text.White,
};

export const SwipeCellLightTheme = { primaryColor: Theme.Primary };
export const SwipeCellDarkTheme = SwipeCellLightTheme;

export const dividerLightTheme = { backgroundColor: Ribs.Divider };
export const dividerDarkTheme = dividerLightTheme;

export const dashedDividerLightTheme = { dashColor: Ribs.Divider };
export const dashedDividerDarkTheme = dashedDividerLightTheme;

/**
 * The dots have a color of their own, while the space between them shows what lies behind.
 */
export const dotLineLightTheme = { color: '#E1E1E1', backgroundColor: 'transparent' };
export const dotLineDarkTheme = dotLineLightTheme;
