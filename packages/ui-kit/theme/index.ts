export * from './colors';
export { GStyle } from './gstyle';
export { Description, Palette } from './palette';
export { type ThemeKey, VeskaraThemes } from './themes';
export { useComponentColors } from './useComponentColors';
export { useLightColors } from './useLightColors';
export { useThemeByKey } from './useThemeByKey';
