export * from './colors';
export { GStyle } from './gstyle';
export { Description, Palette } from './palette';
export { type ThemeKey, VeskaraThemes } from './themes';
export { useComponentColors } from './useComponentColors';
export { useThemeByKey } from './useThemeByKey';
export { useThemeColors } from './useThemeColors';
