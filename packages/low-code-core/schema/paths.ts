import { guards } from '../page-code/guards';
import { getOwn, isPrototypeKey } from './records';
import type { Values } from './types';

// Page code names paths too, and a record in the place of a text could tell each reader another one.
export const getPath = (path?: string) => String(path ?? '').split('.');

/** A path into the state, without the receiver that code may have named. */
export const correctBindPath = (path?: string) => String(path ?? '').replace(/^this\./, '');

export function getObjByPath(record: unknown, path?: string): unknown {
  let value = record;
  for (const segment of getPath(path)) {
    if (!segment) break;
    // Page code is given what it names, and what a record inherits belongs to the whole app.
    value = getOwn(value as object | undefined, segment);
  }
  return value;
}

export function setObjByPath(record: object, path: string | undefined, value: unknown) {
  const segments = getPath(path);
  const last = segments.pop();
  if (!path || last === undefined || isPrototypeKey(last) || segments.some(isPrototypeKey)) return;
  // A page's state can hold what is shared, such as `Math`.
  let holder = guards.own(record) as Values;
  for (const segment of segments) {
    // A source whose code fails holds that code's text until a field below it is filled in.
    if (typeof holder[segment] !== 'object' || holder[segment] === null) holder[segment] = {};
    holder = guards.own(holder[segment]) as Values;
  }
  holder[last] = value;
}
