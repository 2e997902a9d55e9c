import { type BuiltInTheme, type ThemeKey, VeskaraThemes } from './themes';
import { type OwnColors, useLightColors } from './useLightColors';

/** The colours of a component whose key is among the built-in themes. */
export const useComponentColors = <K extends ThemeKey>(key: K, own?: OwnColors<BuiltInTheme[K]>) =>
  useLightColors<BuiltInTheme[K]>(key, VeskaraThemes.light[key], own);
