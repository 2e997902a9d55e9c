import { isObject } from '../schema/records';
import { shared } from './known';

/** Built-ins that go by what any object tells of its length. */
export const listFunctions = new Set<unknown>([
  ...Reflect.ownKeys(Array.prototype).map(name => Reflect.get(Array.prototype, name)),
  ...[Array.from, Function.prototype.apply, Reflect.apply, Reflect.construct],
]);

const longestList = 1e6;

/** Nothing stops a built-in that goes through a list. */
export function lengthOf(list: unknown) {
  let length = 0;
  try {
    if (isObject(list)) length = Number((list as unknown[]).length) || 0;
  } catch {
    // A prototype of lists that can't tell.
  }
  if (length > longestList) throw new RangeError('A list of page code is too long');
  return length;
}

/** The same list, or a copy of one that tells its length by code of the page, which could give another one each time. */
export function fixLength(list: unknown) {
  if (typeof list !== 'object' || list === null || Array.isArray(list) || !('length' in list)) return list;
  let holder: object = list;
  while (!Object.hasOwn(holder, 'length')) holder = Object.getPrototypeOf(holder);
  const getter = Object.getOwnPropertyDescriptor(holder, 'length')?.get;
  if (!getter || shared.has(getter)) return list;
  return Array.from({ length: lengthOf(list) }, (_, index) => Reflect.get(list, index));
}
