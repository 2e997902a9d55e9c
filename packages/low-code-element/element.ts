import type { RuleCheckerCon, RuntimeUtils, SchemaNode, Values } from '@pelloq/low-code-core';
import type { ReactNode } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

/** Style for both views and texts. */
export type ElementStyle = ViewStyle & TextStyle;

export type ElementEnv = {
  /** "canvas" in the page designer, "viewer" on an open page. */
  source: 'viewer' | 'canvas';
  /** Name of the environment: "qa", "stg" or "prd". */
  envVariable?: string;
};

/** Props that every element receives in addition to the properties of its node. */
export type ElementProps = {
  nodeData?: SchemaNode;
  /** Runtime of the page. Without it, the element is read-only. */
  util?: RuntimeUtils;
  /** State shared by all nodes of the page. */
  state?: Values;
  env?: ElementEnv;
  ruler?: RuleCheckerCon;
  style?: StyleProp<ElementStyle>;
  /** Registers functions of the element that page code can call. */
  mountEle?: (handle?: object) => void;
  children?: ReactNode;
};

export type ElementStatus = 'normal' | 'readonly' | 'disabled' | 'hidden';

export function storeElementValue({ util, nodeData }: ElementProps, value: unknown) {
  util?.setState(nodeData, { value });
}

/** Runs the page's actions for an event of the element. */
export function emitElementEvent({ util, nodeData }: ElementProps, event: string, payload?: { value: unknown }) {
  util?.execEvents(nodeData, event, payload);
}

/**
 * Converts any value of a page to a string. Must be used wherever the app renders or parses a page's value as text,
 * since pages may pass an object instead. React could render it as an element, the date library would call its methods,
 * and native views would crash.
 */
export function toDisplayText(value: unknown): string {
  // A function is never meant to be displayed. Page code gets one when it reads a missing field with the name of an
  // inherited method, such as "constructor".
  if (value === undefined || value === null || typeof value === 'function') return '';
  try {
    return typeof value === 'object' ? (JSON.stringify(value) ?? '') : String(value);
  } catch {
    // Circular objects can't be converted to a string.
    return '';
  }
}

/** Parses a positive number, which pages may also pass as a string. Returns undefined for anything else. */
export function toPositiveNumber(value: unknown) {
  const number = Number.parseFloat(toDisplayText(value));
  return number > 0 && Number.isFinite(number) ? number : undefined;
}

/**
 * Returns the objects of a page's list, or an empty array if the list hasn't loaded yet. The list is copied, since
 * untrusted page code could replace its `map` method and get the app's callbacks.
 */
export const toObjectList = <Item extends object>(list: unknown): Partial<Item>[] =>
  Array.isArray(list) ? [...list].filter(item => typeof item === 'object' && item !== null) : [];
