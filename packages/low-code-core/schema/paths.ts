import { getOwnProperty, setOwnProperty } from './records';
import { isCodeExpression } from './types';

// Converts the path to a string once, since untrusted page code could pass an object that returns a different path each
// time.
export const getPath = (path?: string) => String(path ?? '').split('.');

/** Removes the optional prefix "this." from the path of a binding, such as "this.state.bill.name". */
export const correctBindPath = (path?: string) => String(path ?? '').replace(/^this\./, '');

/** Returns the data source that a binding refers to, such as "bill" for "state.bill.name". */
export const getBoundSourceName = (binding: unknown): string | undefined =>
  isCodeExpression(binding) ? getPath(correctBindPath(binding.value))[1] : undefined;

export function getObjByPath(record: unknown, path?: string): unknown {
  let value = record;
  for (const segment of getPath(path)) {
    if (!segment) break;
    value = getOwnProperty(value, segment);
  }
  return value;
}

export function setObjByPath(record: object, path: string | undefined, value: unknown) {
  const segments = getPath(path);
  const last = segments.pop();
  if (!path || last === undefined) return;
  let holder = record;
  for (const segment of segments) {
    let next = getOwnProperty(holder, segment);
    // Creates missing objects on the path. Also replaces strings: if the code of a data source fails, the code itself
    // is the value.
    if (typeof next !== 'object' || next === null) {
      next = {};
      setOwnProperty(holder, segment, next);
    }
    holder = next as object;
  }
  setOwnProperty(holder, last, value);
}
