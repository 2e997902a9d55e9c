import { Text, Theme } from '../palette';

// Colors of the components used on the login and error pages. They are in a separate file, so that these pages don't
// load the colors of all components.

export const ButtonLightTheme = { themeColor: Theme.Primary, textThemeColor: Text.White };
export const ButtonDarkTheme = { ...ButtonLightTheme, themeColor: Theme.Gray };

export const textInputLightTheme = { textColor: '#36383B', clearIconColor: '#C8CCD3', errorColor: '#F33808' };
export const textInputDarkTheme = textInputLightTheme;

export const LoadingKey = 'Loading';
export const loadingLightTheme = { loadingBgColor: '#323232', textColor: Theme.Primary, color: Theme.Primary };
export const loadingDarkTheme = { ...loadingLightTheme, textColor: Text.Primary };

export const ActivityIndicatorLightTheme = { color: Theme.Primary };
export const ActivityIndicatorDarkTheme = { color: Theme.LightGray };

export const emptyBorderLightTheme = { borderColor: '#1A72FF', textColor: '#1A72FF', backgroundColor: 'transparent' };
export const emptyBorderDarkTheme = emptyBorderLightTheme;

export const emptySolidLightTheme = { backgroundColor: '#1A72FF', textColor: '#fff' };
export const emptySolidDarkTheme = emptySolidLightTheme;

export const statusPictureLightColors = { color: Theme.Primary };

/** Not part of the themes. `EmptyView` reads these colors directly. */
export const EmptyViewLightTheme = { textColor: Text.Normal, backgroundColor: 'transparent' };
export const EmptyViewDarkTheme = EmptyViewLightTheme;
