// Starts all tests at the same date and in the same time zone, so that a commit always has the same results. The time
// is shortly after midnight in China, the time zone is that of Los Angeles. Code that confuses local time with China's
// time therefore fails. `AT` and `TZ` override the two.
process.env.AT ??= '2027-01-13T02:10+08:00';
process.env.TZ ??= 'America/Los_Angeles';

const begin = Date.parse(process.env.AT);
if (Number.isNaN(begin)) throw new Error(`AT is no moment: ${process.env.AT}`);

const RealDate = Date;
const realNow = Date.now;

/**
 * Creates a `Date` class whose current time comes from `now`. Timers are not affected. The function's source code also
 * runs in browser pages, so it can't use anything outside itself.
 */
function createDateClass(Real, now) {
  Real.now = now;
  return new Proxy(Real, {
    construct: (target, given, made) => Reflect.construct(target, given.length > 0 ? given : [now()], made),
    apply: () => new Real(now()).toString(),
  });
}

/** Starts the test clock in this process, and returns the script that starts it in a browser page. */
exports.startClock = () => {
  const offset = begin - realNow();
  globalThis.Date = createDateClass(RealDate, () => realNow() + offset);
  return `{ const now = Date.now; Date = (${createDateClass})(Date, () => now() + ${offset}); }`;
};
