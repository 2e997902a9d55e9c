import { getOwnProperty, isObjectOrFunction } from '../schema/records';
import { isAccessibleToPageCode } from './allowlist';

type Callback = (this: unknown, key: string, value: unknown) => unknown;

// With a callback, the engine's JSON functions can expose objects that page code must not access. If the callback
// deletes a member that comes later, the engine reads an inherited member instead. If the callback inserts an object,
// the engine reads its members.

/** Safe replacement for `JSON.stringify` in page code. */
export function safeStringifyForPageCode(
  value: unknown,
  replacer?: Callback | string[],
  space?: string | number,
): string | undefined {
  if (Array.isArray(replacer)) {
    const text = safeStringifyForPageCode(value);
    return text && JSON.stringify(JSON.parse(text), replacer, space);
  }
  const replace: Callback = function (key, member) {
    const held = getOwnProperty(this, key);
    // Leaves out nested objects that page code must not access, such as instances of the app's classes.
    const read = isObjectOrFunction(held) && !isAccessibleToPageCode(held) ? undefined : member;
    return typeof replacer === 'function' ? Reflect.apply(replacer, this, [key, read]) : read;
  };
  return JSON.stringify(value, replace, space);
}

/** Safe replacement for `JSON.parse` in page code. */
export function parseJsonForPageCode(text: string, reviver?: Callback) {
  const parsed = JSON.parse(text);
  return typeof reviver === 'function' ? revive({ '': parsed }, '', reviver) : parsed;
}

function revive(holder: Record<string, unknown>, key: string, reviver: Callback): unknown {
  const value = Object.hasOwn(holder, key) ? holder[key] : undefined;
  if (typeof value === 'object' && value && isAccessibleToPageCode(value)) {
    const record = value as Record<string, unknown>;
    for (const name of Object.keys(record)) {
      const revived = revive(record, name, reviver);
      if (revived === undefined) delete record[name];
      else record[name] = revived;
    }
  }
  return Reflect.apply(reviver, holder, [key, value]);
}
