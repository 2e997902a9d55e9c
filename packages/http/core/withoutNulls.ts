/**
 * Services write null for what a record doesn't have; defaults and optional fields know only what is missing. Lists
 * keep their places.
 */
export function withoutNulls<Value>(value: Value): Value {
  if (Array.isArray(value)) return value.map(withoutNulls) as Value;
  // Files and other answers that aren't JSON stay as they are.
  if (Object(value) !== value || Object.getPrototypeOf(value) !== Object.prototype) return value;
  const fields = Object.entries(value as object).filter(([, field]) => field !== null);
  return Object.fromEntries(fields.map(([name, field]) => [name, withoutNulls(field)])) as Value;
}
