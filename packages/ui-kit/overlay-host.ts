/** Apart from the overlays themselves, which the start of the app does without. */
export { OverlayHost } from './overlay/OverlayHost';
