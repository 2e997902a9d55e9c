import { type ColorRecord, useApplicationContext } from '../application';
import { type BuiltInTheme, type ThemeKey, VeskaraThemes } from './themes';

/** The colour record of a component, from the app's theme or else the kit's light one; undefined for an unknown key. */
export function useThemeByKey<K extends ThemeKey>(key: K): Partial<BuiltInTheme[K]>;
export function useThemeByKey(key?: string): ColorRecord | undefined;
export function useThemeByKey(key?: string): ColorRecord | undefined {
  const { theme, themeMode } = useApplicationContext();
  const table = themeMode === 'dark' ? theme?.dark : theme?.light;

  if (!table && key) return (VeskaraThemes.light as Record<string, ColorRecord>)[key];
  return { ...(key ? table?.[key] : undefined), ...table?.Palette };
}
