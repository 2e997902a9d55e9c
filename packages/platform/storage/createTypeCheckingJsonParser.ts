/**
 * Creates a parser for stored JSON that removes all values whose type differs from the example. Cached service
 * responses can be malformed, and would otherwise crash their screen at each start. A list in the example needs only
 * one entry. Fields that the example lacks are kept unchecked.
 */
export function createTypeCheckingJsonParser<Value>(example: Value) {
  return (text = 'null'): Value | undefined => {
    try {
      return matchExample(JSON.parse(text), example) as Value | undefined;
    } catch {
      return undefined;
    }
  };
}

function matchExample(value: unknown, example: unknown): unknown {
  if (Array.isArray(example)) {
    return Array.isArray(value) ? value.map(entry => matchExample(entry, example[0])).filter(isDefined) : undefined;
  }
  // Accepts any primitive value for another, since services may send a number as a string or vice versa.
  if (typeof example !== 'object') return typeof value === 'object' ? undefined : value;
  if (typeof value !== 'object' || value === null || Array.isArray(value)) return undefined;
  const fields = Object.entries(value).map(([name, field]) => [
    name,
    name in (example as object) ? matchExample(field, (example as Record<string, unknown>)[name]) : field,
  ]);
  return Object.fromEntries(fields.filter(([, field]) => isDefined(field)));
}

const isDefined = (value: unknown) => value !== undefined;
