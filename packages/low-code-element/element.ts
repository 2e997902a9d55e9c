import type { RuleCheckerCon, RuntimeUtils, SchemaNode, Values } from '@pelloq/low-code-core';
import type { ReactNode } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

/** Boxes and texts take it alike. */
export type ElementStyle = ViewStyle & TextStyle;

export type ElementEnv = {
  /** A page's designer shows its elements on a canvas. */
  source: 'viewer' | 'canvas';
  /** "qa", "stg" or "prd". */
  envVariable?: string;
};

/** What every element of a page is given beside the properties of its node. */
export type ElementProps = {
  nodeData?: SchemaNode;
  /** The page's runtime; without it an element shows what it has and changes nothing. */
  util?: RuntimeUtils;
  /** What all nodes of the page share. */
  state?: Values;
  env?: ElementEnv;
  ruler?: RuleCheckerCon;
  style?: StyleProp<ElementStyle>;
  /** Offers operations of the element to the page's code. */
  mountEle?: (handle?: object) => void;
  children?: ReactNode;
};

export type ElementStatus = 'normal' | 'readonly' | 'disabled' | 'hidden';

export function store({ util, nodeData }: ElementProps, value: unknown) {
  util?.setState(nodeData, { value });
}

/** Runs what the page does when the element raises the event. */
export function raise({ util, nodeData }: ElementProps, event: string, payload?: { value: unknown }) {
  util?.execEvents(nodeData, event, payload);
}

/**
 * A page may give a record where a text is expected. Whatever is drawn or read as text has to come from here: some
 * records would be drawn as elements, others have methods that would be handed what all dates are read by, and a phone's
 * own views end the app over any.
 */
export function toText(value: unknown): string {
  // A field that is missing can be called like something that all records have.
  if (value === undefined || value === null || typeof value === 'function') return '';
  try {
    return typeof value === 'object' ? (JSON.stringify(value) ?? '') : String(value);
  } catch {
    // A record that holds itself has no text.
    return '';
  }
}

/** A number above zero, which a page may give as a text; undefined for anything else. */
export function toPositive(value: unknown) {
  const number = Number.parseFloat(toText(value));
  return number > 0 && Number.isFinite(number) ? number : undefined;
}

/**
 * The records of a page's list, which may still be on its way. The list itself could hold a `map` of the page's own,
 * which would be handed what the app draws.
 */
export const toRecords = <Item extends object>(list: unknown): Partial<Item>[] =>
  Array.isArray(list) ? [...list].filter(item => typeof item === 'object' && item !== null) : [];
