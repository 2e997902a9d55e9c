import type { Values } from './types';

export const isObject = (value: unknown): value is object =>
  (typeof value === 'object' && value !== null) || typeof value === 'function';

export const isRecord = (value: unknown): value is Values =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** A field of a record or list, and of nothing else: what functions hold, or records inherit, belongs to the whole app. */
export function getOwn(record: unknown, key: string): unknown {
  // From page code the key may be a record, which reads as another text the second time.
  const name = String(key);
  return typeof record === 'object' && record && Object.hasOwn(record, name) ? (record as Values)[name] : undefined;
}

/** Fields are data, whatever they are called; an assignment to this one would change the record's prototype. */
export function setOwn(record: object, key: string, value: unknown) {
  if (key !== '__proto__') (record as Values)[key] = value;
  else Object.defineProperty(record, key, { value, writable: true, enumerable: true, configurable: true });
}

export function isPlainRecord(value: unknown): value is Values {
  if (!isRecord(value)) return false;
  const prototype = Object.getPrototypeOf(value);
  return prototype === null || prototype === Object.prototype;
}

/** Records, lists and what they hold, copied; nothing for what isn't data. */
export function toData(value: unknown): unknown {
  if (value instanceof Promise) return value.then(toData);
  if (value instanceof Date) return new Date(value);
  if (Array.isArray(value)) return value.map(toData);
  if (isPlainRecord(value))
    return Object.fromEntries(Object.entries(value).map(([key, field]) => [key, toData(field)]));
  return isObject(value) ? undefined : value;
}

/** Lays records and lists over the target's member by member; other values replace what was there. */
export function deepMerge<Target extends object>(target: Target, source: object): Target {
  for (const [key, value] of Object.entries(source)) {
    if (value === undefined) continue;
    const old = getOwn(target, key);
    if (isPlainRecord(value)) setOwn(target, key, deepMerge(isPlainRecord(old) ? old : {}, value));
    else if (Array.isArray(value)) setOwn(target, key, deepMerge(Array.isArray(old) ? old : [], value));
    else setOwn(target, key, value);
  }
  return target;
}
