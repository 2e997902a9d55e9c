export { emptyUsLocale, emptyZhLocale } from '../locale';
export {
  EmptyViewDarkTheme,
  EmptyViewLightTheme,
  emptyBorderDarkTheme,
  emptyBorderLightTheme,
  emptySolidDarkTheme,
  emptySolidLightTheme,
} from '../theme';
export { EmptyBorderButton, type EmptyButtonProps, EmptySolidButton } from './EmptyButton';
export { EmptyView, type EmptyViewProps } from './EmptyView';
