import { CommonEvent, PageEvent } from '../../events';
import { Umeng } from '../../umeng';

export type PageNames = Record<string, { zhName?: string; business?: string }>;

export type Page = {
  routeName: string;
  params: Record<string, unknown>;
  /** As people call it. */
  title?: string;
  business: string;
};

/** Parameters that tell which page it is. All others stay on the phone: among them are names, phones and ID numbers. */
const counted = ['moduleName', 'screen', 'type', 'status', 'searchType', 'categoryId'];

type Route = { name: string; params?: object };

export function describePage(route: Route | undefined, names: PageNames = {}): Page {
  const { name: routeName, params = {} } = route ?? { name: 'unknownScreen' };
  const key = routeName === 'LudmerContainer' && 'moduleName' in params ? String(params.moduleName) : routeName;
  const told = Object.entries(params).filter(([param, value]) => counted.includes(param) && Object(value) !== value);
  return {
    routeName,
    params: Object.fromEntries(told),
    title: names[key]?.zhName,
    business: names[key]?.business ?? key,
  };
}

export function trackPageChange(previous: Page | undefined, current: Page, onPageEnd?: (title?: string) => void) {
  if (previous) {
    onPageEnd?.(previous.title);
    new PageEvent('event_page_end', '页面结束').setProperties(previous.params).send();
  }
  CommonEvent.event.pageBusiness = current.business;
  if (previous) {
    Umeng.umengPageChange(previous.title, current.title);
    new PageEvent('event_page_pause', '页面暂停').setProperties(previous.params).send();
  } else {
    Umeng.pageBegin(current.title ?? '');
  }
  new PageEvent('event_page_start', '页面开始').setProperties(current.params).send();
  PageEvent.onChangeEvent(previous?.title, current.title).setProperties(current.params).send();
  new PageEvent('event_page_resume', '页面继续').setProperties(current.params).send();
}
