import { OverlayPullView } from './OverlayPullView';
import { OverlayView } from './OverlayView';
import { hideOverlay, showOverlay } from './store';

/**
 * Shows elements on top of the whole app. Can be called from anywhere. Each element stays visible until it is hidden by
 * its key.
 */
export const Overlay = {
  show: showOverlay,
  hide: hideOverlay,
  View: OverlayView,
  PullView: OverlayPullView,
};
