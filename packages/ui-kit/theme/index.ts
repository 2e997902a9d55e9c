export * from './colors';
export { GStyle } from './gstyle';
export { Description, Palette } from './palette';
export { type ThemeKey, VeskaraThemes } from './themes';
export { useComponentColors } from './useComponentColors';
export { type ThemeMode, useTheme } from './useTheme';
export { useThemeByKey } from './useThemeByKey';
export { withTheme } from './withTheme';
