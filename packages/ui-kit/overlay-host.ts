/** Apart from the kit's overlays themselves, which the start of the app does without. */
export { OverlayHost } from './overlay/OverlayHost';
export { type OpenScreens, setOpenScreens } from './overlay/screens';
export { hideOverlay, showOverlay } from './overlay/store';
