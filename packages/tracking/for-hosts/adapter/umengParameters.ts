/*
 * Flattens an event in two steps: it first merges the three sources of fields, then writes each
 * value as text.
 */
import type { TrackEvent } from '../../events';

type Fields = Record<string, unknown>;

const longestText = 200;
const reservedNames = new Set(['id', 'ts', 'du', '$stfl', '$!deeplink', '$!link']);

/** An event as a flat record of short texts, which is all that the analytics take. */
export function umengParameters(event: TrackEvent & { platformProperties?: Fields }) {
  // Keeps null but drops objects, including the two property records, whose contents are merged in
  // below.
  const plainFields = Object.entries(event).filter(([, value]) => typeof value !== 'object' || value === null);
  const all: Fields = { ...Object.fromEntries(plainFields), ...event.platformProperties, ...event.properties };

  const parameters: Record<string, string> = {};
  for (const [name, value] of Object.entries(all)) {
    const text: string | undefined = JSON.stringify(value);
    // `JSON.stringify` returns undefined for undefined and functions; such fields are left out.
    if (text === undefined) continue;
    const isTooLong = text.length > longestText;
    parameters[reservedNames.has(name) ? `$$${name}` : name] = isTooLong ? '事件属性集合map中value长度超过限制:' : text;
  }
  return parameters;
}
