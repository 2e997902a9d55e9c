import dayjs from 'dayjs';
import { isObject } from '../schema/records';
import { exposeToPageCode } from './allowlist';
import { createLibraryWrappers } from './libraryWrappers';
import { parseLocalDate } from './localDates';

/** Creates a restricted version of the date library dayjs for the code of one page. */
export function createPageDayjs() {
  const { prototype, wrapResult, unwrapArgument, isWrapper } = createLibraryWrappers(dayjs(), given =>
    isObject(given) ? new Date(given as never) : (parseLocalDate(given) ?? given),
  );

  // Ignores unknown locale names, since dayjs would change the locale of the whole app for some of them.
  const { locale } = prototype;
  prototype.locale = function (name) {
    const own = Reflect.apply(locale, this, []);
    if (name === undefined) return own;
    const wanted = String(name).toLowerCase();
    return Reflect.apply(locale, this, [Object.hasOwn(dayjs.Ls, wanted) ? wanted : own]);
  };

  const date = (...args: unknown[]) => wrapResult(Reflect.apply(dayjs, undefined, args.map(unwrapArgument)));
  const statics = {
    prototype,
    unix: (seconds: number) => wrapResult(dayjs.unix(Number(seconds))),
    isDayjs: isWrapper,
    locale: () => dayjs.locale(),
    extend: () => date,
  };
  return exposeToPageCode(Object.assign(date, statics));
}
