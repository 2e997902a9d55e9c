import { type ColorRecord, useApplicationContext } from '../application';

export type ColorProps<Colors> = { [Field in keyof Colors]?: string };

/** Returns the colors that the app's theme defines for a component. Undefined without a theme. */
export function useComponentThemeColors(key?: string): ColorRecord | undefined {
  const { theme, themeMode } = useApplicationContext();
  const table = themeMode === 'dark' ? theme?.dark : theme?.light;
  return table && { ...(key ? table[key] : undefined), ...table.Palette };
}

/**
 * Returns the colors of a component. Each color comes from the component's props, the app's theme or the default
 * `light` colors, in this order. Passing `light` avoids loading the default colors of all components.
 */
export function useComponentColorsWithDefaults<Colors extends ColorRecord>(
  key: string,
  light: Colors,
  own?: ColorProps<Colors>,
): Colors {
  const themed = useComponentThemeColors(key);
  const fields = Object.keys(light).map(field => [field, own?.[field] || themed?.[field] || light[field]]);
  return Object.fromEntries(fields) as Colors;
}
