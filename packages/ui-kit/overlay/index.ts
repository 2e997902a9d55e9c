export { BackKey, type BackKeyProps, useBackKey } from './BackKey';
export { KeyboardSpacer, type KeyboardSpacerProps } from './KeyboardSpacer';
export { Overlay } from './Overlay';
export { OverlayHost, type OverlayHostProps } from './OverlayHost';
export { OverlayPullView, type OverlayPullViewProps } from './OverlayPullView';
export { OverlayView, type OverlayViewProps } from './OverlayView';
export type { OverlayKey } from './store';
export { ToastView, type ToastViewProps } from './ToastView';
export { themes } from './theme';
