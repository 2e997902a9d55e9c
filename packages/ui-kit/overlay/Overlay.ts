import { OverlayPullView } from './OverlayPullView';
import { OverlayView } from './OverlayView';
import { hideOverlay, showOverlay } from './store';

/** Shows elements above the whole app, from anywhere; each stays until it is hidden by its key. */
export const Overlay = {
  show: showOverlay,
  hide: hideOverlay,
  View: OverlayView,
  PullView: OverlayPullView,
};
