export { ProgressDarkTheme, ProgressLightTheme } from '../theme';
export { Progress, type ProgressProps } from './Progress';
