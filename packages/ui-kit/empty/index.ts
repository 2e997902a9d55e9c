export {
  EmptyViewDarkTheme,
  EmptyViewLightTheme,
  emptyBorderDarkTheme,
  emptyBorderLightTheme,
  emptySolidDarkTheme,
  emptySolidLightTheme,
} from '../theme/colors/basics';
export { EmptyBorderButton, type EmptyButtonProps, EmptySolidButton } from './EmptyButton';
export { EmptyView, type EmptyViewProps } from './EmptyView';
