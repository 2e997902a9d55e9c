import type { BrowserContext } from '@playwright/test';

// In the small hours of a day in China that has begun nowhere west of it: what mixes days up shows.
const begin = Date.parse(process.env.AT ?? '2027-01-13T02:10+08:00');
if (Number.isNaN(begin)) throw new Error(`AT is no moment: ${process.env.AT}`);

const RealDate = Date;

/** Timers stay as they are. Runs in pages too, where nothing of this file is known. */
const dateAhead = (Real: DateConstructor, by: number) =>
  new Proxy(Real, {
    construct: (target, given, made) => Reflect.construct(target, given.length > 0 ? given : [Real.now() + by], made),
    apply: () => new Real(Real.now() + by).toString(),
    get: (target, key) => (key === 'now' ? () => Real.now() + by : Reflect.get(target, key)),
  });

/**
 * Each flow begins at the same moment, whenever it runs: for the sandbox and the test, which share a process, and for
 * all pages. The variable `AT` names another one, such as `2028-02-29T02:10+08:00`.
 */
export async function startClock(context: BrowserContext) {
  const by = begin - RealDate.now();
  globalThis.Date = dateAhead(RealDate, by);
  await context.addInitScript(`Date = (${dateAhead})(Date, ${by})`);
}
