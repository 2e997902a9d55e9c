import { type BuiltInTheme, type ThemeKey, VeskaraThemes } from './themes';
import { type OwnColors, useLightColors } from './useLightColors';

/** Returns the colors of a component that has an entry in the built-in themes. */
export const useComponentColors = <K extends ThemeKey>(key: K, own?: OwnColors<BuiltInTheme[K]>) =>
  useLightColors<BuiltInTheme[K]>(key, VeskaraThemes.light[key], own);
