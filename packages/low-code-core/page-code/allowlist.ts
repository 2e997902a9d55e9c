import { isObjectOrFunction } from '../schema/records';

export type AnyFunction = (...args: unknown[]) => unknown;

/** Allowlist of built-ins and library objects that page code may use. The sandbox passes on wrappers of them. */
export const sandboxAllowlist = new WeakSet<object>();

/** Functions and classes created by page code, and the sandbox's wrappers. Page code can access them directly. */
export const pageCreatedObjects = new WeakSet<object>();

function getMembers(holder: unknown): unknown[] {
  if (!isObjectOrFunction(holder)) return [];
  return Reflect.ownKeys(holder).flatMap(key => {
    const { value, get, set } = Object.getOwnPropertyDescriptor(holder, key) ?? {};
    return [value, get, set];
  });
}

/**
 * Adds built-ins or library objects to the sandbox's allowlist, with all objects that are reachable through their
 * members and prototypes.
 */
export function allowlistReachableObjects(...values: unknown[]) {
  while (values.length) {
    const value = values.pop();
    if (!isObjectOrFunction(value) || value === globalThis || sandboxAllowlist.has(value)) continue;
    sandboxAllowlist.add(value);
    values.push(Object.getPrototypeOf(value), ...getMembers(value));
  }
}

/**
 * Allows page code to call functions or classes of the app and to use their full results. Other functions of the app
 * only return copies of data. `made` must be created separately for each page. It can also be an object with such
 * functions.
 */
export function grantPageCodeFullAccess<Made extends object>(made: Made): Made {
  allowlistReachableObjects(...[made, ...getMembers(made)].filter(member => typeof member === 'function'));
  return made;
}

/**
 * Whether page code may access an object directly, without a wrapper: only objects without a constructor and instances
 * of allowlisted classes or of the page's own classes.
 */
export function isAccessibleToPageCode(given: object) {
  const maker: unknown = given.constructor;
  return (
    given !== globalThis &&
    (typeof maker !== 'function' || sandboxAllowlist.has(maker) || pageCreatedObjects.has(maker))
  );
}

/** Marks a function as created by page code, so that the sandbox passes it on without a wrapper. */
export function markFunctionAsPageCode<Made extends object>(made: Made, name?: string) {
  pageCreatedObjects.add(made);
  if (name !== undefined) Object.defineProperty(made, 'name', { value: name });
  return made;
}

/** Marks a class and its methods as created by page code, so that the sandbox passes them on without wrappers. */
export function markClassAsPageCode(made: AnyFunction, name?: string) {
  if (pageCreatedObjects.has(made)) return made;
  for (const member of [...getMembers(made), ...getMembers(made.prototype)]) {
    if (typeof member === 'function') pageCreatedObjects.add(member);
  }
  return markFunctionAsPageCode(made, typeof made.name === 'string' ? name : undefined);
}
