import { isObject } from '../schema/records';

export type Call = (...args: unknown[]) => unknown;

/** Built-ins, and libraries that may be treated like them. */
export const shared = new WeakSet<object>();

/** What page code has made, and pages hold as it is. */
export const ofPages = new WeakSet<object>();

function getMembers(holder: unknown): unknown[] {
  if (!isObject(holder)) return [];
  return Reflect.ownKeys(holder).flatMap(key => {
    const { value, get, set } = Object.getOwnPropertyDescriptor(holder, key) ?? {};
    return [value, get, set];
  });
}

/** Gives pages stand-ins for the values themselves and all that can be reached from them. */
export function share(...values: unknown[]) {
  while (values.length) {
    const value = values.pop();
    if (!isObject(value) || value === globalThis || shared.has(value)) continue;
    shared.add(value);
    values.push(Object.getPrototypeOf(value), ...getMembers(value));
  }
}

/** For functions and classes that are made anew for each page, or a record of them: what they give isn't copied. */
export function forPage<Made extends object>(made: Made): Made {
  share(...[made, ...getMembers(made)].filter(member => typeof member === 'function'));
  return made;
}

/** Whether an object is data, or made by built-ins or page code. Its maker tells. */
export function isOpen(given: object) {
  const maker: unknown = given.constructor;
  return given !== globalThis && (typeof maker !== 'function' || shared.has(maker) || ofPages.has(maker));
}

/** Lets pages hold a function that their code has just made. */
export function own<Made extends object>(made: Made, name?: string) {
  ofPages.add(made);
  if (name !== undefined) Object.defineProperty(made, 'name', { value: name });
  return made;
}

/** The same for a class, with its methods. */
export function ownClass(made: Call, name?: string) {
  if (ofPages.has(made)) return made;
  for (const member of [...getMembers(made), ...getMembers(made.prototype)]) {
    if (typeof member === 'function') ofPages.add(member);
  }
  return own(made, typeof made.name === 'string' ? name : undefined);
}
