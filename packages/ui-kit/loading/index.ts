export {
  ActivityIndicatorDarkTheme,
  ActivityIndicatorLightTheme,
  LoadingKey,
  loadingDarkTheme,
  loadingLightTheme,
} from '../theme/colors/basics';
export { ActivityIndicator, type ActivityIndicatorProps } from './ActivityIndicator';
export { Loading, type LoadingProps } from './Loading';
export { RotateView } from './RotateView';
export type { RotateViewProps } from './rotateViewProps';
export { useEntries, useSending, useWaiting, useWaitingSign } from './screenCounts';
export { useLongWait } from './useLongWait';
export { type BackInterceptorProps, WaitingArea } from './WaitingArea';
