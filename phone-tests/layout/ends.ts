import type { Placed } from './layOut';

export const isScroller = ({ drawn: { type, props } }: Placed) => type === 'RCTScrollView' && !props.horizontal;

/** How far a scroller can be scrolled down: less than nothing when its content is shorter than itself. */
export const lengthBelow = ({ box, views }: Placed) =>
  Math.max(...views.map(content => content.box.y + content.box.height)) - box.height;

/** Whether there is more than one sees at first. */
export const isLonger = (view: Placed): boolean =>
  (isScroller(view) && lengthBelow(view) > 0) || view.views.some(isLonger);

/** The same views with the end of what scrolls at the end of its scroller, also where that leaves room above. */
export function scrollToEnds(view: Placed, leavesRoom = false): Placed {
  const length = isScroller(view) && view.views.length > 0 ? lengthBelow(view) : 0;
  const shift = leavesRoom ? length : Math.max(0, length);
  const moved = ({ box, ...inner }: Placed) => ({ ...inner, box: { ...box, y: box.y - shift } });
  return { ...view, views: view.views.map(inner => scrollToEnds(moved(inner), leavesRoom)) };
}
