import { useState, useSyncExternalStore } from 'react';
import { KeyValueStorage } from './storage';

type Setter = (text: string) => void;

const asIs = (text: string) => text;

/**
 * Returns the stored value of a key and a function that stores a new one. Re-renders when the value changes. While
 * nothing is stored, the value is `defaultText`. With a parser, it is the parser's result, or undefined if the parser
 * throws. The result stays the same object until the stored string changes.
 */
export function useKeyValue(key: string): [string | undefined, Setter];
export function useKeyValue(key: string, defaultText: string): [string, Setter];
export function useKeyValue<Value>(
  key: string,
  defaultText: string | undefined,
  parser: (text: string) => Value,
): [Value | undefined, Setter];
export function useKeyValue(key: string, defaultText?: string, parser: (text: string) => unknown = asIs) {
  const stored = useSyncExternalStore(
    listener => KeyValueStorage.addListener(key, listener).remove,
    () => KeyValueStorage.getItem(key),
  );
  const text = stored ?? defaultText;

  const [kept, setKept] = useState(() => ({ key, text, value: parse(text, parser) }));
  let current = kept;
  if (kept.key !== key || kept.text !== text) {
    current = { key, text, value: parse(text, parser) };
    setKept(current);
  }

  return [current.value, (newText: string) => KeyValueStorage.setItem(key, newText)];
}

function parse(text: string | undefined, parser: (text: string) => unknown) {
  try {
    return text === undefined ? undefined : parser(text);
  } catch {
    return undefined;
  }
}
