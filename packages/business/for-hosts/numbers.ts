export const isValid = (value: unknown) => value !== null && value !== undefined && !Number.isNaN(Number(value));

export const getValidNum = <Value>(value: Value) => (isValid(value) && value ? value : 0);

type Bound = string | number;

/** Whether a version such as "1.12.3" lies between two bounds, written as 1012003; an empty or zero bound is none. */
export function compareAppVersionRange(min: Bound | undefined, max: Bound | undefined, version: string) {
  const [major = 0, minor = 0, patch = 0] = version.split('.').map(part => Number.parseInt(part, 10));
  const counted = major * 1_000_000 + minor * 1000 + patch;
  // A bound that is no number compares as false, so it doesn't count either.
  return !(min && counted < Number(min)) && !(max && counted > Number(max));
}
