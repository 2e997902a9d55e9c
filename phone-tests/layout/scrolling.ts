import type { PlacedView } from './computeLayout';

export const isScroller = ({ rendered: { type, props } }: PlacedView) => type === 'RCTScrollView' && !props.horizontal;

/** Returns the distance that a scroll view can be scrolled down. Negative if the content is shorter than the view. */
export const getScrollLength = ({ box, views }: PlacedView) =>
  Math.max(...views.map(content => content.box.y + content.box.height)) - box.height;

/** Whether any scroll view has content below its visible area. */
export const canScroll = (view: PlacedView): boolean =>
  (isScroller(view) && getScrollLength(view) > 0) || view.views.some(canScroll);

/**
 * Moves the content of all scroll views to its end. With `leavesRoom`, content that is too short to scroll is moved
 * down as well.
 */
export function moveToScrollEnds(view: PlacedView, leavesRoom = false): PlacedView {
  const length = isScroller(view) && view.views.length > 0 ? getScrollLength(view) : 0;
  const shift = leavesRoom ? length : Math.max(0, length);
  const moved = ({ box, ...inner }: PlacedView) => ({ ...inner, box: { ...box, y: box.y - shift } });
  return { ...view, views: view.views.map(inner => moveToScrollEnds(moved(inner), leavesRoom)) };
}
