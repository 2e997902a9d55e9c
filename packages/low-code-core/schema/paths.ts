import { isPrototypeKey } from './records';
import type { Values } from './types';

export const getPath = (path?: string) => (path ?? '').split('.');

/** A path into the state, without the receiver that code may have named. */
export const correctBindPath = (path?: string) => (path ?? '').replace(/^this\./, '');

export function getObjByPath(record: unknown, path?: string): unknown {
  const segments = getPath(path);
  if (segments.some(isPrototypeKey)) return undefined;
  let value = record;
  for (const segment of segments) {
    if (!segment) break;
    value = (value as Values | null | undefined)?.[segment];
  }
  return value;
}

export function setObjByPath(record: object, path: string | undefined, value: unknown) {
  const segments = getPath(path);
  const last = segments.pop();
  if (!path || last === undefined || isPrototypeKey(last) || segments.some(isPrototypeKey)) return;
  let holder = record as Values;
  for (const segment of segments) {
    if (!holder[segment]) holder[segment] = {};
    holder = holder[segment] as Values;
  }
  holder[last] = value;
}
