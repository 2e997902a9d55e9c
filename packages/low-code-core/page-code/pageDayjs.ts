import dayjs from 'dayjs';
import { isObjectOrFunction } from '../schema/records';
import { grantPageCodeFullAccess } from './allowlist';
import { createLibraryWrappers } from './libraryWrappers';
import { parseNonStandardDate } from './localDates';

/** Creates a restricted version of the date library dayjs for the code of one page. */
export function createPageDayjs() {
  const { prototype, wrapResult, unwrapArgument, isWrapper } = createLibraryWrappers(dayjs(), given =>
    isObjectOrFunction(given) ? new Date(given as never) : (parseNonStandardDate(given) ?? given),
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
  return grantPageCodeFullAccess(Object.assign(date, statics));
}
