/** Moves `Date` forward, so that tests of time-dependent code don't have to wait. */
export function advanceClock(ms: number) {
  const before = Date;
  const now = () => before.now() + ms;
  globalThis.Date = new Proxy(before, {
    construct: (target, args, newTarget) => Reflect.construct(target, args.length > 0 ? args : [now()], newTarget),
    apply: () => new before(now()).toString(),
    get: (target, name) => (name === 'now' ? now : Reflect.get(target, name)),
  });
}
