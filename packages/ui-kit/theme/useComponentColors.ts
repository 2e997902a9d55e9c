import { type BuiltInTheme, type ThemeKey, VeskaraThemes } from './themes';
import { type ColorProps, useThemeColors } from './useThemeColors';

/** Returns the colors of a component that has an entry in the built-in themes. */
export const useComponentColors = <K extends ThemeKey>(key: K, own?: ColorProps<BuiltInTheme[K]>) =>
  useThemeColors<BuiltInTheme[K]>(key, VeskaraThemes.light[key], own);
