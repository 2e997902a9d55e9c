import { isObjectOrFunction, setOwnProperty } from '../schema/records';
import { isAccessibleToPageCode } from './allowlist';

/**
 * Replaces `structuredClone` in page code. On phones, the original clones an error by calling the global constructor
 * named in `error.name`. With the name "Function", page code could compile a string outside of the sandbox.
 */
export function structuredCloneForPageCode(given: unknown, copies = new Map<object, unknown>()): unknown {
  if (!isObjectOrFunction(given)) return given;
  if (!isAccessibleToPageCode(given)) throw new TypeError('Only data can be cloned');
  const known = copies.get(given);
  if (known) return known;

  const keep = <Copy extends object>(copy: Copy) => {
    copies.set(given, copy);
    return copy;
  };
  const clone = (member: unknown) => structuredCloneForPageCode(member, copies);
  if (given instanceof Date) return keep(new Date(given));
  if (given instanceof RegExp) return keep(new RegExp(given));
  if (given instanceof Map) {
    const copy = keep(new Map());
    Map.prototype.forEach.call(given, (member, key) => copy.set(clone(key), clone(member)));
    return copy;
  }
  if (given instanceof Set) {
    const copy = keep(new Set());
    Set.prototype.forEach.call(given, member => copy.add(clone(member)));
    return copy;
  }
  const copy = keep(Array.isArray(given) ? Array(given.length) : {});
  for (const [key, member] of Object.entries(given)) setOwnProperty(copy, key, clone(member));
  return copy;
}
