import dayjs, { type Dayjs } from 'dayjs';
import { isObject } from './guards';

type Method = (...args: unknown[]) => unknown;

/**
 * The date library for one page. Its own moments know the locales and functions of the whole app, and look things up
 * there by names that page code can choose, so they stay in here and page code holds others that stand for them.
 */
export function createPageDate() {
  const moments = new WeakMap<object, Dayjs>();

  class PageMoment {}

  function handOut(result: unknown) {
    if (!dayjs.isDayjs(result)) return result;
    const moment = new PageMoment();
    moments.set(moment, result);
    return moment;
  }

  function take(given: unknown): unknown {
    if (!isObject(given)) return given;
    return moments.get(given) ?? (Array.isArray(given) ? Array.from(given, take) : new Date(given as never));
  }

  const shared: Record<string, unknown> = Object.getPrototypeOf(dayjs());
  const names = Object.getOwnPropertyNames(shared).filter(name => !/^(\$|constructor$|init$|parse$)/.test(name));
  for (const name of names) {
    const method = shared[name];
    if (typeof method !== 'function') continue;
    const run: Method = function (this: object, ...args) {
      const moment = moments.get(this);
      if (!moment) throw new TypeError(`${name} is for dates`);
      // A locale that isn't named but written out would become the one of the whole app.
      const given = name === 'locale' ? args.slice(0, 1).filter(locale => typeof locale === 'string') : args.map(take);
      return handOut(Reflect.apply(method, moment, given));
    };
    Object.defineProperty(PageMoment.prototype, name, { value: run, writable: true, configurable: true });
  }

  const date = (...args: unknown[]) => handOut(Reflect.apply(dayjs, undefined, args.map(take)));
  return Object.assign(date, {
    prototype: PageMoment.prototype,
    unix: (seconds: number) => handOut(dayjs.unix(Number(seconds))),
    isDayjs: (value: object) => moments.has(value),
    locale: () => dayjs.locale(),
    extend: () => date,
  });
}
