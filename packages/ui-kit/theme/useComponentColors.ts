import type { ColorRecord } from '../application';
import { type BuiltInTheme, type ThemeKey, VeskaraThemes } from './themes';
import { useThemeByKey } from './useThemeByKey';

type OwnColors<Colors> = { [Field in keyof Colors]?: string };

/**
 * Resolves every colour of a component: its own property, else the theme, else the light record.
 * A component whose key is not among the built-in themes passes its own light record.
 */
export function useComponentColors<K extends ThemeKey>(key: K, own?: OwnColors<BuiltInTheme[K]>): BuiltInTheme[K];
export function useComponentColors<Colors extends ColorRecord>(
  key: string,
  own: OwnColors<Colors> | undefined,
  light: Colors,
): Colors;
export function useComponentColors(key: string, own?: OwnColors<ColorRecord>, light?: ColorRecord): ColorRecord {
  const themed = useThemeByKey(key);
  const fallback: ColorRecord = light ?? VeskaraThemes.light[key as ThemeKey];

  const colors: ColorRecord = {};
  for (const field in fallback) colors[field] = own?.[field] || themed?.[field] || fallback[field];
  return colors;
}
