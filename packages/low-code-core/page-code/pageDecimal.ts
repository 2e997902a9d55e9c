import Decimal from 'decimal.js';
import { isObject } from '../schema/records';
import { forPage } from './known';
import { createStandIns } from './standIns';

/** With more of them a single calculation could take for ever. */
const mostDigits = 1000;

/** With a large number these take for ever, and no page calculates with angles. */
const endless = /sin|cos|tan/i;

function readDigits(given: unknown) {
  const digits = isObject(given) ? String(given) : given;
  if (typeof digits === 'string' && digits.length > mostDigits) throw new RangeError('A number has too many digits');
  return digits;
}

function limit(Own: typeof Decimal) {
  const { precision, maxE, minE } = Own;
  Own.set({
    precision: Math.min(precision, mostDigits),
    maxE: Math.min(maxE, mostDigits),
    minE: Math.max(minE, -mostDigits),
  });
}

/** The exact numbers of one page, whose settings are those of no other page. */
export function createPageDecimal(Own = Decimal.clone()) {
  limit(Own);
  const { prototype, handOut, take, isStandIn } = createStandIns(new Own(0), readDigits);
  for (const name of Object.getOwnPropertyNames(prototype)) if (endless.test(name)) delete prototype[name];
  for (const name of ['toFixed', 'toPrecision', 'toExponential', 'toBinary', 'toHexadecimal', 'toHex', 'toOctal']) {
    const write = prototype[name];
    prototype[name] = function (digits, ...more) {
      if (Number(digits) > mostDigits) throw new RangeError(`${name} takes up to ${mostDigits} digits`);
      return Reflect.apply(write, this, [digits, ...more]);
    };
  }

  function PageDecimal(value: unknown) {
    return handOut(new Own(take(value) as Decimal.Value));
  }
  const members = Object.entries(Own)
    .filter(([name]) => !endless.test(name))
    .map(([name, member]) => [
      name,
      typeof member === 'function'
        ? (...args: unknown[]) => handOut(Reflect.apply(member, Own, args.map(take)))
        : member,
    ]);
  function set(settings: Decimal.Config) {
    Own.set({ ...settings });
    limit(Own);
    return PageDecimal;
  }
  const statics = {
    prototype,
    set,
    config: set,
    clone: (settings?: Decimal.Config) => createPageDecimal(Own.clone({ ...settings })),
    isDecimal: isStandIn,
    random: undefined,
  };
  return forPage(Object.assign(PageDecimal, Object.fromEntries(members), statics));
}
