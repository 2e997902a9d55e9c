import { isObject } from '../schema/records';

export type Call = (...args: unknown[]) => unknown;

/** Allowlist of built-ins and library objects. Page code gets a wrapper of them. */
export const shared = new WeakSet<object>();

/** Functions and classes that page code created, and wrappers. Page code gets them as they are. */
export const ofPages = new WeakSet<object>();

function getMembers(holder: unknown): unknown[] {
  if (!isObject(holder)) return [];
  return Reflect.ownKeys(holder).flatMap(key => {
    const { value, get, set } = Object.getOwnPropertyDescriptor(holder, key) ?? {};
    return [value, get, set];
  });
}

/** Adds values to the allowlist, with everything that can be reached through their members and prototypes. */
export function share(...values: unknown[]) {
  while (values.length) {
    const value = values.pop();
    if (!isObject(value) || value === globalThis || shared.has(value)) continue;
    shared.add(value);
    values.push(Object.getPrototypeOf(value), ...getMembers(value));
  }
}

/**
 * Allows page code to call functions or classes that were created for one page, given alone or as members of an object.
 * Unlike the results of other app functions, theirs aren't reduced to copies of data.
 */
export function forPage<Made extends object>(made: Made): Made {
  share(...[made, ...getMembers(made)].filter(member => typeof member === 'function'));
  return made;
}

/** Whether page code may use an object as it is: it has no constructor, a built-in one or one of page code. */
export function isOpen(given: object) {
  const maker: unknown = given.constructor;
  return given !== globalThis && (typeof maker !== 'function' || shared.has(maker) || ofPages.has(maker));
}

/** Registers a function that page code has created, so that page code gets it as it is. */
export function own<Made extends object>(made: Made, name?: string) {
  ofPages.add(made);
  if (name !== undefined) Object.defineProperty(made, 'name', { value: name });
  return made;
}

/** Registers a class that page code has created, with its methods. */
export function ownClass(made: Call, name?: string) {
  if (ofPages.has(made)) return made;
  for (const member of [...getMembers(made), ...getMembers(made.prototype)]) {
    if (typeof member === 'function') ofPages.add(member);
  }
  return own(made, typeof made.name === 'string' ? name : undefined);
}
