import type { ColorRecord } from '../application';
import { type BuiltInTheme, type ThemeKey, VeskaraThemes } from './themes';
import { useComponentThemeColors } from './useComponentColorsWithDefaults';

/**
 * Returns the colors of a component from the app's theme or, without one, from this package's light theme. Undefined
 * for an unknown key.
 */
export function useThemeByKey<K extends ThemeKey>(key: K): Partial<BuiltInTheme[K]>;
export function useThemeByKey(key?: string): ColorRecord | undefined;
export function useThemeByKey(key?: string): ColorRecord | undefined {
  const themed = useComponentThemeColors(key);
  if (themed) return themed;
  return key ? (VeskaraThemes.light as Record<string, ColorRecord>)[key] : {};
}
