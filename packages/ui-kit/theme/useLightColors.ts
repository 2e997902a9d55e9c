import { type ColorRecord, useApplicationContext } from '../application';

export type OwnColors<Colors> = { [Field in keyof Colors]?: string };

/** What the app's theme, if it has one, says of a component. */
export function useAppTheme(key?: string): ColorRecord | undefined {
  const { theme, themeMode } = useApplicationContext();
  const table = themeMode === 'dark' ? theme?.dark : theme?.light;
  return table && { ...(key ? table[key] : undefined), ...table.Palette };
}

/**
 * Resolves every colour of a component: its own property, else the app's theme, else its light record. A component that
 * hands over the record doesn't load those of all others.
 */
export function useLightColors<Colors extends ColorRecord>(
  key: string,
  light: Colors,
  own?: OwnColors<Colors>,
): Colors {
  const themed = useAppTheme(key);
  const fields = Object.keys(light).map(field => [field, own?.[field] || themed?.[field] || light[field]]);
  return Object.fromEntries(fields) as Colors;
}
