const localDate =
  /^(\d{4})[-/](0?[1-9]|1[0-2])(?:[-/](0?[1-9]|[12]\d|3[01]))?(?:[\sT]+([01]?\d|2[0-4]):([0-5]?\d)(?::([0-5]?\d(?:\.\d+)?))?)?$/;

/** A date like 2022-09-01 alone is the only one that isn't local. */
const universalDate = /^\d{4}(-\d\d){1,2}$/;

/** Browsers read 2022/9/1 as a local date, and a phone's engine not at all. */
export function readDate(given: unknown): Date {
  const parts = typeof given === 'string' && !universalDate.test(given) && localDate.exec(given.trim());
  if (!parts) return new Date(given as string);
  const [year, month, day = 1, hours = 0, minutes = 0, seconds = 0] = parts
    .slice(1)
    .map(part => part && Number(part)) as number[];
  return new Date(year, month - 1, day, hours, minutes, 0, seconds * 1000);
}

/** Runs in the place of `Date`. */
export function makeDate(...args: unknown[]) {
  if (!new.target) return Date();
  return Reflect.construct(Date, args.length === 1 ? [readDate(args[0])] : args, new.target);
}
