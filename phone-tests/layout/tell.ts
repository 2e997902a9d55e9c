import type { View } from 'react-native';
import { findFields } from './covered';
import { isScroller, lengthBelow } from './ends';
import type { Placed } from './layOut';

/** What each handler has been told last. */
const told = new WeakMap<object, string>();

function isNewTo(handler: unknown, what: object): handler is (...news: unknown[]) => void {
  const news = JSON.stringify(what);
  if (typeof handler !== 'function' || told.get(handler) === news) return false;
  told.set(handler, news);
  return true;
}

/** How far the app has scrolled each scroller down itself, by its handler. */
const scrolled = new WeakMap<object, number>();

/** Tells views their places as a phone does: when they are new and when they change. */
export function tellPlaces(view: Placed, outerX = 0, outerY = 0) {
  const { drawn, box, views } = view;
  const { onLayout, onContentSizeChange } = drawn.props;
  const [x, y] = [outerX + box.x, outerY + box.y];
  if (isNewTo(onLayout, box)) {
    const measure: View['measure'] = answer => answer(box.x, box.y, box.width, box.height, x, y);
    const scrollTo = (to: { y: number }) => scrolled.set(onLayout, Math.min(Math.max(0, to.y), lengthBelow(view)));
    onLayout({ nativeEvent: { layout: box }, currentTarget: { measure, scrollTo, view }, persist() {} });
  }
  const content = views.at(-1)?.box;
  if (content && isNewTo(onContentSizeChange, content)) onContentSizeChange(content.width, content.height);
  for (const inner of views) tellPlaces(inner, x, y);
  if (typeof onLayout === 'function') for (const inner of views) inner.box.y -= scrolled.get(onLayout) ?? 0;
}

/** The field for which the keyboard has opened, as far as it tells its place. */
export const openField = {
  measureLayout({ view }: { view: Placed }, tell: (x: number, y: number, width: number, height: number) => void) {
    const field = findFields(view).at(-1);
    if (field) tell(0, field.top - view.box.y, 0, field.bottom - field.top);
  },
};

/** Tells scrollers that they have been scrolled down to their ends, where lists go on, and whether that is news to any. */
export function scrollDown(view: Placed): boolean {
  const { drawn, box, views } = view;
  const { onScroll } = drawn.props;
  const y = isScroller(view) ? lengthBelow(view) : 0;
  const isNews = y > 0 && isNewTo(onScroll, { y });
  if (isNews) {
    const contentSize = { width: box.width, height: y + box.height };
    const nativeEvent = { contentOffset: { x: 0, y }, contentSize, layoutMeasurement: box };
    onScroll({ nativeEvent, timeStamp: Date.now(), persist() {} });
  }
  return views.map(scrollDown).includes(true) || isNews;
}
