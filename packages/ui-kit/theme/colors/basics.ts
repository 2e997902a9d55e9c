import { Text, Theme } from '../palette';

// For the components of the login and of the app's error pages, which load without the others.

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

export const statusPictureLightTheme = { color: Theme.Primary };

/** The empty view reads this record directly; it stands under no theme key. */
export const EmptyViewLightTheme = { textColor: Text.Normal, backgroundColor: 'transparent' };
export const EmptyViewDarkTheme = EmptyViewLightTheme;
