import { type BuiltInTheme, type ThemeKey, VeskaraThemes } from './themes';
import { type ColorProps, useComponentColorsWithDefaults } from './useComponentColorsWithDefaults';

/** Returns the colors of a component that has an entry in the built-in themes. */
export const useComponentColors = <K extends ThemeKey>(key: K, own?: ColorProps<BuiltInTheme[K]>) =>
  useComponentColorsWithDefaults<BuiltInTheme[K]>(key, VeskaraThemes.light[key], own);
