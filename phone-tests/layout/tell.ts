import type { View } from 'react-native';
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

/** Tells views their places as a phone does: when they are new and when they change. */
export function tellPlaces({ drawn, box, views }: Placed, outerX = 0, outerY = 0) {
  const { onLayout, onContentSizeChange } = drawn.props;
  const [x, y] = [outerX + box.x, outerY + box.y];
  if (isNewTo(onLayout, box)) {
    const measure: View['measure'] = answer => answer(box.x, box.y, box.width, box.height, x, y);
    onLayout({ nativeEvent: { layout: box }, currentTarget: { measure }, persist() {} });
  }
  const content = views.at(-1)?.box;
  if (content && isNewTo(onContentSizeChange, content)) onContentSizeChange(content.width, content.height);
  for (const view of views) tellPlaces(view, x, y);
}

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
