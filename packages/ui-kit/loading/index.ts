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
export { useLongWait } from './useLongWait';
export { type HeldFormProps, WaitingArea } from './WaitingArea';
export { useEntries, useSending, useWaiting, useWaitingSign } from './waits';
