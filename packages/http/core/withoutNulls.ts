/**
 * Services write null for what a record doesn't have; defaults and optional fields know only undefined. The field itself
 * stays: its name may be data too, and `'name' in record` tells it from one that the service left out. A record that is
 * null itself falls out of its list. Lists of plain values keep their places, which may count.
 *
 * A phone number or a name of digits alone comes as a number from some of them. Screens take both for texts.
 */
export function withoutNulls<Value>(value: Value): Value {
  if (Array.isArray(value)) {
    const kept = value.some(isPlainValue) ? value : value.filter(each => each !== null);
    return kept.map(withoutNulls) as Value;
  }
  // Files and other answers that aren't JSON stay as they are.
  if (Object(value) !== value || Object.getPrototypeOf(value) !== Object.prototype) return value;
  return Object.fromEntries(
    Object.entries(value as object).map(([name, field]) => [name, asTyped(name, field)]),
  ) as Value;
}

function asTyped(name: string, field: unknown) {
  if (field === null) return undefined;
  return isText(name, field) ? String(field) : withoutNulls(field);
}

const isText = (name: string, field: unknown) => typeof field === 'number' && /(name|phone|mobile)$/i.test(name);

const isPlainValue = (value: unknown) => value !== null && typeof value !== 'object';
