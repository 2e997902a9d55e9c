import type { Values } from './types';

export const isObjectOrFunction = (value: unknown): value is object =>
  (typeof value === 'object' && value !== null) || typeof value === 'function';

export const isRecord = (value: unknown): value is Values =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/**
 * Reads an own property of an object or array. Ignores inherited members, such as `constructor`, which page code must
 * not access.
 */
export function getOwnProperty(record: unknown, key: string): unknown {
  // Converts the key to a string once, since untrusted page code could pass an object that returns a different string
  // each time.
  const name = String(key);
  return typeof record === 'object' && record && Object.hasOwn(record, name) ? (record as Values)[name] : undefined;
}

/** Sets an object's own property, even "__proto__". A plain assignment would change the object's prototype instead. */
export function setOwnProperty(record: object, key: string, value: unknown) {
  if (key !== '__proto__') (record as Values)[key] = value;
  else Object.defineProperty(record, key, { value, writable: true, enumerable: true, configurable: true });
}

export function isPlainObject(value: unknown): value is Values {
  if (!isRecord(value)) return false;
  const prototype = Object.getPrototypeOf(value);
  return prototype === null || prototype === Object.prototype;
}

/**
 * Deep-copies plain data and replaces functions and class instances with undefined. For a promise, returns a promise of
 * the copied result.
 */
export function copyPlainData(value: unknown): unknown {
  if (value instanceof Promise) return value.then(copyPlainData);
  if (value instanceof Date) return new Date(value);
  if (Array.isArray(value)) return value.map(copyPlainData);
  if (isPlainObject(value))
    return Object.fromEntries(Object.entries(value).map(([key, field]) => [key, copyPlainData(field)]));
  return isObjectOrFunction(value) ? undefined : value;
}

/** Merges objects and arrays into the target recursively. Other values replace the existing ones. */
export function deepMerge<Target extends object>(target: Target, source: object): Target {
  for (const [key, value] of Object.entries(source)) {
    if (value === undefined) continue;
    const old = getOwnProperty(target, key);
    if (isPlainObject(value)) setOwnProperty(target, key, deepMerge(isPlainObject(old) ? old : {}, value));
    else if (Array.isArray(value)) setOwnProperty(target, key, deepMerge(Array.isArray(old) ? old : [], value));
    else setOwnProperty(target, key, value);
  }
  return target;
}
