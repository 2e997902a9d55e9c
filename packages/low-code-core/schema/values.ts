/*
 * Turns text into typed values, literals and style objects, and creates random hexadecimal ids.
 * Input that can't be evaluated or split is returned as it is or left out, not reported as an
 * error.
 */
import { type Compile, compilePageCode } from '../page-code';
import type { SchemaNode, Values } from './types';

/** Evaluates a string as a JavaScript literal. Returns the string itself if it isn't one. */
export function str2Json(text: unknown, compile: Compile = compilePageCode): unknown {
  if (typeof text !== 'string' || !text) return text;
  try {
    // Both compiling and running can throw, so both stay inside the `try`.
    return compile('literal', text)(undefined);
  } catch {
    return text;
  }
}

export const isUrl = (text: string) => /^https?:\/\//.test(text);

export function handleTargetValue(value: unknown, type?: string): unknown {
  if (type === 'number') return Number(value);
  // Only the exact text "true" gives true. Even the boolean true gives false.
  return type === 'boolean' ? value === 'true' : value;
}

/** Parses style properties, one "name: value" per line. */
export function parseCustomStyle(text?: string): Record<string, string> {
  const lines = String(text ?? '')
    .split('\n')
    .map(line => line.split(':'));
  // Keeps only lines with exactly one colon, and doesn't trim names or values.
  return Object.fromEntries(lines.filter(parts => parts.length === 2));
}

export const handleNodeStyle = ({ props }: SchemaNode): Values => ({
  ...props?.style,
  ...parseCustomStyle(props?._customStyle),
});

const randomDigits = (count: number) =>
  Array.from({ length: count }, () => Math.floor(Math.random() * 16).toString(16)).join('');

export const guid = (prefix = '') => prefix + randomDigits(8);

export function uuid(dashes?: boolean) {
  // Version 4 UUIDs need one of these digits here, and a 4 at the start of the third group.
  const variant = '89ab'[Math.floor(Math.random() * 4)];
  const groups = [randomDigits(8), randomDigits(4), `4${randomDigits(3)}`, variant + randomDigits(3), randomDigits(12)];
  return groups.join(dashes ? '-' : '');
}
