/** Separate entry point for code that runs at startup. It doesn't load the overlay components themselves. */
export { OverlayHost } from './overlay/OverlayHost';
export { type OpenScreens, setOpenScreensGetter } from './overlay/openScreens';
export { hideOverlay, showOverlay } from './overlay/store';
