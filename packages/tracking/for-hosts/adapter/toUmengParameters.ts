/*
 * Merges the fields of an event in layers, then turns each value into JSON text and checks its
 * length.
 */
import type { TrackEvent } from '../../events';

type Fields = Record<string, unknown>;

const maxLength = 200;
const reservedNames = new Set(['id', 'ts', 'du', '$stfl', '$!deeplink', '$!link']);

/** Converts an event to a flat object of short strings, as the Umeng analytics module requires. */
export function toUmengParameters(event: TrackEvent & { platformProperties?: Fields }) {
  const plainFields = Object.entries(event).filter(([, value]) => typeof value !== 'object' || value === null);
  // Later layers win, so a property of the event replaces a platform property of the same name.
  const all: Fields = { ...Object.fromEntries(plainFields), ...event.platformProperties, ...event.properties };

  const parameters: Record<string, string> = {};
  for (const [name, value] of Object.entries(all)) {
    const text: string | undefined = JSON.stringify(value);
    if (text === undefined) continue;
    // The quotes count too: 198 plain characters give 200 and pass, 199 are replaced.
    const isTooLong = text.length > maxLength;
    parameters[reservedNames.has(name) ? `$$${name}` : name] = isTooLong ? '事件属性集合map中value长度超过限制:' : text;
  }
  return parameters;
}
