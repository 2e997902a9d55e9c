// One commit gives one result, whenever and wherever its tests run. They begin in the small hours of a day in China, whose
// time the app tells, and lie far west of it: what mixes the two up shows. `AT` and `TZ` take them elsewhere.
process.env.AT ??= '2027-01-13T02:10+08:00';
process.env.TZ ??= 'America/Los_Angeles';

const begin = Date.parse(process.env.AT);
if (Number.isNaN(begin)) throw new Error(`AT is no moment: ${process.env.AT}`);

const RealDate = Date;
const realNow = Date.now;

/** Timers stay as they are. Runs in pages too, where nothing of this file is known. */
function dateAt(Real, now) {
  Real.now = now;
  return new Proxy(Real, {
    construct: (target, given, made) => Reflect.construct(target, given.length > 0 ? given : [now()], made),
    apply: () => new Real(now()).toString(),
  });
}

/** Begins the tests' time here, and gives the script that begins it in a page. */
exports.startClock = () => {
  const by = begin - realNow();
  globalThis.Date = dateAt(RealDate, () => realNow() + by);
  return `{ const now = Date.now; Date = (${dateAt})(Date, () => now() + ${by}); }`;
};
