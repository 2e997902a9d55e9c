/**
 * Replaces null by undefined in a response, so that default values apply. The fields aren't removed: `'name' in record`
 * still shows whether the service sent one.
 *
 * Removes null from lists of records, but not from lists of plain values, where the position may matter.
 *
 * Converts numbers in fields for names and phone numbers to strings, since some services send names that consist of
 * digits as numbers.
 */
export function replaceNullsWithUndefined<Value>(value: Value): Value {
  if (Array.isArray(value)) {
    const kept = value.some(isPlainValue) ? value : value.filter(item => item !== null);
    return kept.map(replaceNullsWithUndefined) as Value;
  }
  // Files and other values that aren't plain objects stay unchanged.
  if (Object(value) !== value || Object.getPrototypeOf(value) !== Object.prototype) return value;
  return Object.fromEntries(
    Object.entries(value as object).map(([name, field]) => [name, convertField(name, field)]),
  ) as Value;
}

function convertField(name: string, field: unknown) {
  if (field === null) return undefined;
  return isNumericText(name, field) ? String(field) : replaceNullsWithUndefined(field);
}

const isNumericText = (name: string, field: unknown) => typeof field === 'number' && /(name|phone|mobile)$/i.test(name);

const isPlainValue = (value: unknown) => value !== null && typeof value !== 'object';
