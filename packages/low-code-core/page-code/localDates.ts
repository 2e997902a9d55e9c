const day = String.raw`(\d{4})[-/.](0?[1-9]|1[0-2])(?:[-/.](0?[1-9]|[12]\d|3[01]))?`;
const time = String.raw`([01]?\d|2[0-4]):([0-5]?\d)(?::([0-5]?\d(?:\.\d+)?))?`;
const zone = String.raw`(Z|UTC|GMT|(?=[+-]))(?:([+-])(\d\d?):?(\d\d)?)?`;
const writtenDate = new RegExp(String.raw`^${day}(?:[\sT]+${time}(?:\s*${zone})?)?$`);

/** Matches "2022-09-01" and "2022-09", the only dates without a time zone that JavaScript reads as UTC. */
const universalDate = /^\d{4}(-\d\d){1,2}$/;

/** Parses dates such as "2022/9/1", "2022.9.1" and "2022-09-01 10:00 +0800", which Hermes doesn't support. */
export function parseNonStandardDate(given: unknown): Date | undefined {
  const parts = typeof given === 'string' && !universalDate.test(given) && writtenDate.exec(given.trim());
  if (!parts) return undefined;
  const [year, month, date = 1, hours = 0, minutes = 0, seconds = 0] = parts
    .slice(1, 7)
    .map(part => part && Number(part)) as number[];
  const [name, sign, zoneHours = 0, zoneMinutes = 0] = parts.slice(7);
  const moment = [year, month - 1, date, hours, minutes, 0, seconds * 1000] as const;
  if (name === undefined) return new Date(...moment);
  const offset = Number(zoneHours) * 60 + Number(zoneMinutes);
  return new Date(Date.UTC(...moment) - (sign === '-' ? -offset : offset) * 60_000);
}

export const parsePageDate = (given: unknown) => parseNonStandardDate(given) ?? new Date(given as string);

/**
 * Replaces the `Date` constructor in page code, to support date formats that the phones' JavaScript engine can't parse.
 */
export function constructPageDate(...args: unknown[]) {
  if (!new.target) return Date();
  return Reflect.construct(Date, args.length === 1 ? [parsePageDate(args[0])] : args, new.target);
}
