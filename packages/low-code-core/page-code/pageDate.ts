import dayjs from 'dayjs';
import { createStandIns } from './standIns';

/** The date library for one page. */
export function createPageDate() {
  const { prototype, handOut, take, isStandIn } = createStandIns(dayjs(), given => new Date(given as never));

  // A locale that isn't named but written out would become the one of the whole app.
  const { locale } = prototype;
  prototype.locale = function (name) {
    return Reflect.apply(locale, this, typeof name === 'string' ? [name] : []);
  };

  const date = (...args: unknown[]) => handOut(Reflect.apply(dayjs, undefined, args.map(take)));
  return Object.assign(date, {
    prototype,
    unix: (seconds: number) => handOut(dayjs.unix(Number(seconds))),
    isDayjs: isStandIn,
    locale: () => dayjs.locale(),
    extend: () => date,
  });
}
