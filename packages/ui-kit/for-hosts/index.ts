/**
 * Components that this app doesn't use, but other apps built with this package do. Move a component out of this folder
 * once a screen of this app needs it.
 */
export * from './ButtonGroup';
export * from './buttons';
export * from './calendar';
export * from './cascader';
export * from './drop-down';
export * from './hash';
export * from './notice-bar';
export * from './overlay-views';
export * from './rate';
export * from './share-sheet';
export * from './singleIcons';
export * from './space';
export * from './stepper';
export * from './swipe-cell';
export { type ThemeMode, useTheme } from './theme/useTheme';
export { withTheme } from './theme/withTheme';
