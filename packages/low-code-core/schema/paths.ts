import { getOwn, setOwn } from './records';
import { isCodeValue } from './types';

// Page code names paths too, and a record in the place of a text could tell each reader another one.
export const getPath = (path?: string) => String(path ?? '').split('.');

/** A path into the state, without the receiver that code may have named. */
export const correctBindPath = (path?: string) => String(path ?? '').replace(/^this\./, '');

/** What a binding reads and writes of the page's data, such as "bill" for "state.bill.name". */
export const boundData = (binding: unknown): string | undefined =>
  isCodeValue(binding) ? getPath(correctBindPath(binding.value))[1] : undefined;

export function getObjByPath(record: unknown, path?: string): unknown {
  let value = record;
  for (const segment of getPath(path)) {
    if (!segment) break;
    value = getOwn(value, segment);
  }
  return value;
}

export function setObjByPath(record: object, path: string | undefined, value: unknown) {
  const segments = getPath(path);
  const last = segments.pop();
  if (!path || last === undefined) return;
  let holder = record;
  for (const segment of segments) {
    let next = getOwn(holder, segment);
    // A source whose code fails holds that code's text until a field below it is filled in.
    if (typeof next !== 'object' || next === null) {
      next = {};
      setOwn(holder, segment, next);
    }
    holder = next as object;
  }
  setOwn(holder, last, value);
}
