export {
  ActivityIndicatorDarkTheme,
  ActivityIndicatorLightTheme,
  LoadingKey,
  loadingDarkTheme,
  loadingLightTheme,
} from '../theme/colors/basics';
export { ActivityIndicator, type ActivityIndicatorProps } from './ActivityIndicator';
export { Loading, type LoadingProps } from './Loading';
export { type BackInterceptorProps, LoadingBoundary } from './LoadingBoundary';
export { RotateView } from './RotateView';
export type { RotateViewProps } from './rotateViewProps';
export {
  useBlockScreenWhile,
  useMarkScreenEditedWhile,
  useMarkScreenSubmitting,
  useMarkSpinnerVisible,
} from './screenCounts';
export { useDelayedSpinner } from './useDelayedSpinner';
