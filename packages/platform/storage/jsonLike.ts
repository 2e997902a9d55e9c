/**
 * Parses what is kept, by an example of it. Odd answers of a service are kept as well, and would break their screen until
 * a good one comes: what isn't of the example's form is left out, wherever it stands. An example's list names one entry;
 * fields that it doesn't name stay as they are.
 */
export function jsonLike<Value>(example: Value) {
  return (text = 'null'): Value | undefined => {
    try {
      return fitting(JSON.parse(text), example) as Value | undefined;
    } catch {
      return undefined;
    }
  };
}

function fitting(value: unknown, example: unknown): unknown {
  if (Array.isArray(example)) {
    return Array.isArray(value) ? value.map(entry => fitting(entry, example[0])).filter(isThere) : undefined;
  }
  // Services write numbers as texts and the other way round, so plain values pass for each other.
  if (typeof example !== 'object') return typeof value === 'object' ? undefined : value;
  if (typeof value !== 'object' || value === null || Array.isArray(value)) return undefined;
  const fields = Object.entries(value).map(([name, field]) => [
    name,
    name in (example as object) ? fitting(field, (example as Record<string, unknown>)[name]) : field,
  ]);
  return Object.fromEntries(fields.filter(([, field]) => isThere(field)));
}

const isThere = (value: unknown) => value !== undefined;
