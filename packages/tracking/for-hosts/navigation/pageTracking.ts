/*
 * Turns route changes into page events. `getTrackedPage` reduces a route to what may be sent, and
 * `trackPageChange` sends the events for the page left and the page entered. New events copy the
 * page and business from `CommonEvent.event`, so the order of the steps decides which page they
 * name.
 */
import { CommonEvent, PageEvent } from '../../events';
import { Umeng } from '../../umeng';

export type PageNames = Record<string, { zhName?: string; business?: string }>;

export type Page = {
  routeName: string;
  params: Record<string, unknown>;
  /** Display name of the page. */
  title?: string;
  business: string;
};

/** Route parameters included in events. The others aren't sent, since they can contain names, phone and ID numbers. */
const trackedParams = ['moduleName', 'screen', 'type', 'status', 'searchType', 'categoryId'];

type Route = { name: string; params?: object };

export function getTrackedPage(route: Route | undefined, names: PageNames = {}): Page {
  const { name: routeName, params = {} } = route ?? { name: 'unknownScreen' };
  const key = routeName === 'LudmerContainer' && 'moduleName' in params ? String(params.moduleName) : routeName;
  // `Object(value) !== value` holds only for primitives, so an object under a listed name is
  // dropped too.
  const tracked = Object.entries(params).filter(
    ([param, value]) => trackedParams.includes(param) && Object(value) !== value,
  );
  return {
    routeName,
    params: Object.fromEntries(tracked),
    title: names[key]?.zhName,
    business: names[key]?.business ?? key,
  };
}

export function trackPageChange(previous: Page | undefined, current: Page, onPageEnd?: (title?: string) => void) {
  if (previous) {
    onPageEnd?.(previous.title);
    new PageEvent('event_page_end', '页面结束').setProperties(previous.params).send();
  }
  // The end event before this line still has the old business; the pause event below already has
  // the new one.
  CommonEvent.event.pageBusiness = current.business;
  if (previous) {
    Umeng.umengPageChange(previous.title, current.title);
    new PageEvent('event_page_pause', '页面暂停').setProperties(previous.params).send();
  } else {
    Umeng.pageBegin(current.title ?? '');
  }
  new PageEvent('event_page_start', '页面开始').setProperties(current.params).send();
  // Changes the shared page, so the start event above still names the previous page.
  PageEvent.onChangeEvent(previous?.title, current.title).setProperties(current.params).send();
  new PageEvent('event_page_resume', '页面继续').setProperties(current.params).send();
}
