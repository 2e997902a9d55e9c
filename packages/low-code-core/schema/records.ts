import type { Values } from './types';

const prototypeKeys = new Set(['__proto__', 'constructor', 'prototype']);

/** Keys that lead from a record to what all records share. */
export const isPrototypeKey = (key: string) => prototypeKeys.has(key);

export const isRecord = (value: unknown): value is Values =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

export function getOwn(record: object | undefined, key: string): unknown {
  // From page code the key may be a record, which reads as another text the second time.
  const name = String(key);
  return record && Object.hasOwn(record, name) ? (record as Values)[name] : undefined;
}

function isPlainRecord(value: unknown): value is Values {
  if (!isRecord(value)) return false;
  const prototype = Object.getPrototypeOf(value);
  return prototype === null || prototype === Object.prototype;
}

/** Lays records and lists over the target's member by member; other values replace what was there. */
export function deepMerge<Target extends object>(target: Target, source: object): Target {
  const merged = target as Values;
  for (const [key, value] of Object.entries(source)) {
    if (value === undefined || isPrototypeKey(key)) continue;
    const old = merged[key];
    if (isPlainRecord(value)) merged[key] = deepMerge(isPlainRecord(old) ? old : {}, value);
    else if (Array.isArray(value)) merged[key] = deepMerge(Array.isArray(old) ? old : [], value);
    else merged[key] = value;
  }
  return target;
}
