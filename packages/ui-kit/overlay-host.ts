/** Apart from the kit's overlays themselves, which the start of the app does without. */
export { OverlayHost } from './overlay/OverlayHost';
export { hideOverlay, hideOverlays, showOverlay } from './overlay/store';
