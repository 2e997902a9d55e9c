import type { Values } from './types';

const prototypeKeys = new Set(['__proto__', 'constructor', 'prototype']);

/** Keys that lead from a record to what all records share. */
export const isPrototypeKey = (key: string) => prototypeKeys.has(key);

export const isRecord = (value: unknown): value is Values =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

export const getOwn = (record: object | undefined, key: string): unknown =>
  record && Object.hasOwn(record, key) ? (record as Values)[key] : undefined;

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
