/*
 * Page code is downloaded. It works on the app's own records, so it runs in the app's own realm, and what is shared
 * there (prototypes, their methods, the language's functions) must be out of its reach for writing, and the makers of
 * functions for calling.
 */

const hidden = new Set([
  'constructor',
  'prototype',
  '__proto__',
  '__defineGetter__',
  '__defineSetter__',
  '__lookupGetter__',
  '__lookupSetter__',
]);

/** Whether what a property of this name holds has to pass `guards.value`. */
export const hidesValues = (name: string) => hidden.has(name);

const shared = new WeakSet<object>();
const standIns = new Map<unknown, unknown>();
const views = new WeakMap<object, object>();

export const isObject = (value: unknown): value is object =>
  (typeof value === 'object' && value !== null) || typeof value === 'function';

const isShared = (value: unknown): value is object => isObject(value) && shared.has(value);

/** Keeps page code from changing a value and all that can be reached from it. */
export function share(...values: unknown[]) {
  while (values.length) {
    const value = values.pop();
    if (!isObject(value) || shared.has(value) || value === globalThis) continue;
    shared.add(value);
    values.push(Object.getPrototypeOf(value));
    for (const key of Reflect.ownKeys(value)) {
      const { value: member, get, set } = Object.getOwnPropertyDescriptor(value, key) ?? {};
      values.push(member, get, set);
    }
  }
}

/** Page code sees this in the place of a value that it would misuse. */
export const standInFor = (value: unknown, standIn: unknown) => standIns.set(value, standIn);

/** Inherits all of a shared prototype, and can't be changed. */
function viewOf(prototype: object) {
  const view = views.get(prototype) ?? Object.freeze(Object.create(prototype));
  views.set(prototype, view);
  return view;
}

// Stands for the hidden names when they are worked out while the code runs.
const hiddenKey = Symbol('hidden');

export const guards = {
  /** What page code may have in the place of a value that it came upon. */
  value(value: unknown) {
    if (value === globalThis) return undefined;
    if (standIns.has(value)) return standIns.get(value);
    return isShared(value) && (typeof value === 'object' || value === Function.prototype) ? viewOf(value) : value;
  },
  /** What is written to in the place of an object: writing to a shared one does nothing, as if it were frozen. */
  own: (target: unknown) => (isShared(target) ? {} : target),
  key(key: unknown) {
    if (typeof key === 'number' || typeof key === 'symbol') return key;
    const name = String(key);
    return hidden.has(name) ? hiddenKey : name;
  },
  missing(name: string): never {
    throw new ReferenceError(`${name} is not defined`);
  },
};

export const canChange = (target: unknown) => !isShared(target);
