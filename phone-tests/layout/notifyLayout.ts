import type { View } from 'react-native';
import type { PlacedView } from './computeLayout';
import { findTextInputs } from './coveredViews';
import { getScrollLength, isScroller } from './scrolling';

/** Last value that each event handler was called with. */
const lastValues = new WeakMap<object, string>();

function hasChanged(handler: unknown, what: object): handler is (...news: unknown[]) => void {
  const news = JSON.stringify(what);
  if (typeof handler !== 'function' || lastValues.get(handler) === news) return false;
  lastValues.set(handler, news);
  return true;
}

/** Distance that the app has scrolled each scroll view by itself, by its `onLayout` handler. */
const scrollOffsets = new WeakMap<object, number>();

/** Calls the layout handlers of new and changed views, as a phone does. */
export function notifyLayout(view: PlacedView, outerX = 0, outerY = 0) {
  const { rendered, box, views } = view;
  const { onLayout, onContentSizeChange } = rendered.props;
  const [x, y] = [outerX + box.x, outerY + box.y];
  if (hasChanged(onLayout, box)) {
    const measure: View['measure'] = answer => answer(box.x, box.y, box.width, box.height, x, y);
    const scrollTo = (to: { y: number }) =>
      scrollOffsets.set(onLayout, Math.min(Math.max(0, to.y), getScrollLength(view)));
    onLayout({ nativeEvent: { layout: box }, currentTarget: { measure, scrollTo, view }, persist() {} });
  }
  const content = views.at(-1)?.box;
  if (content && hasChanged(onContentSizeChange, content)) onContentSizeChange(content.width, content.height);
  for (const inner of views) notifyLayout(inner, x, y);
  if (typeof onLayout === 'function') for (const inner of views) inner.box.y -= scrollOffsets.get(onLayout) ?? 0;
}

/** Mock of the focused text input. It only supports measuring its position. */
export const focusedInput = {
  measureLayout(
    { view }: { view: PlacedView },
    callback: (x: number, y: number, width: number, height: number) => void,
  ) {
    const field = findTextInputs(view).at(-1);
    if (field) callback(0, field.top - view.box.y, 0, field.bottom - field.top);
  },
};

/**
 * Scrolls all scroll views to their end, so that lists load more rows. Returns whether any scroll position has changed.
 */
export function scrollToEnd(view: PlacedView): boolean {
  const { rendered, box, views } = view;
  const { onScroll } = rendered.props;
  const y = isScroller(view) ? getScrollLength(view) : 0;
  const isNews = y > 0 && hasChanged(onScroll, { y });
  if (isNews) {
    const contentSize = { width: box.width, height: y + box.height };
    const nativeEvent = { contentOffset: { x: 0, y }, contentSize, layoutMeasurement: box };
    onScroll({ nativeEvent, timeStamp: Date.now(), persist() {} });
  }
  return views.map(scrollToEnd).includes(true) || isNews;
}
