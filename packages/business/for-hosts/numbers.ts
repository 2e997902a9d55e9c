export const isValid = (value: unknown) => value !== null && value !== undefined && !Number.isNaN(Number(value));

export const getValidNum = <Value>(value: Value) => (isValid(value) && value ? value : 0);

type Bound = string | number;

/**
 * Checks whether a version such as "1.12.3" is between two bounds, which are numbers such as 1012003. Ignores a bound
 * that is empty or 0.
 */
export function compareAppVersionRange(min: Bound | undefined, max: Bound | undefined, version: string) {
  const [major = 0, minor = 0, patch = 0] = version.split('.').map(part => Number.parseInt(part, 10));
  const versionNumber = major * 1_000_000 + minor * 1000 + patch;
  // Comparisons with NaN are false, so invalid bounds are ignored as well.
  return !(min && versionNumber < Number(min)) && !(max && versionNumber > Number(max));
}
