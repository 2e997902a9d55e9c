const MISSING = '--';

type Keys<Part> = keyof Part & string;

/** Returns a field's value as a string, or the fallback if it is missing or an empty string. 0 counts as a value. */
export function getValue<Part extends object>(record: Part | undefined, field: Keys<Part>, fallback = MISSING): string {
  const value: unknown = record?.[field];
  return typeof value === 'number' || value ? String(value) : fallback || MISSING;
}

export function getList<Part extends object>(record: Part | undefined, field: Keys<Part>, fallback = MISSING) {
  const list: unknown = record?.[field];
  return Array.isArray(list) && list.length > 0 ? list.join(';') : fallback || MISSING;
}

/** Joins one field of all records in a list. */
export function getListValue<Part extends object>(record: Part | undefined, field: Keys<Part>, key: string) {
  const list: unknown = record?.[field];
  return Array.isArray(list) ? list.map(entry => entry?.[key] ?? '').join(';') : '';
}

/** Returns a time string unchanged, or only its date. */
export function getTimeValue<Part extends object>(
  record: Part | undefined,
  field: Keys<Part>,
  isDateOnly = false,
  fallback = MISSING,
) {
  const time: unknown = record?.[field];
  if (!time) return fallback || MISSING;
  return isDateOnly ? String(time).slice(0, 10) : String(time);
}
