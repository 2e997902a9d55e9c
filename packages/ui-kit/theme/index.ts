export * from './colors';
export { GStyle } from './gstyle';
export { Description, Palette } from './palette';
export { type ThemeKey, VeskaraThemes } from './themes';
export { useComponentColors } from './useComponentColors';
export { useComponentColorsWithDefaults } from './useComponentColorsWithDefaults';
export { useThemeByKey } from './useThemeByKey';
