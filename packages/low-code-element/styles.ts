/*
 * Divides an element's style between two views by sorting its keys against a fixed list. Each
 * exported function passes its own list to `split`, and no key is lost or ends up in both parts.
 */
import { type StyleProp, StyleSheet } from 'react-native';
import type { ElementStyle } from './element';

/** Default link color of browsers. */
export const linkColor = '#0000EE';

/**
 * Other keys, such as `padding` or `backgroundColor`, stay in `restStyle`.
 */
const containerKeys = [
  ...['margin', 'marginLeft', 'marginBottom', 'marginEnd', 'marginHorizontal', 'marginRight', 'marginStart'],
  ...['marginTop', 'marginVertical', 'width', 'height', 'maxWidth', 'maxHeight'],
];
const textKeys = ['fontSize', 'textAlign', 'fontWeight', 'color'];

function split(style: StyleProp<ElementStyle>, keys: string[]): [picked: ElementStyle, rest: ElementStyle] {
  // Flattening merges nested style arrays, with later entries winning. A missing style gives two
  // empty objects.
  const entries = Object.entries(StyleSheet.flatten(style) ?? {});
  const isPicked = ([key]: [string, unknown]) => keys.includes(key);
  return [Object.fromEntries(entries.filter(isPicked)), Object.fromEntries(entries.filter(entry => !isPicked(entry)))];
}

/** Separates the styles for an element's position and size from those for its look. */
export function splitContainerStyle(style: StyleProp<ElementStyle>) {
  const [containerStyle, restStyle] = split(style, containerKeys);
  return { containerStyle, restStyle };
}

export function splitTextStyle(style: StyleProp<ElementStyle>) {
  const [textStyle, restStyle] = split(style, textKeys);
  return { textStyle, restStyle };
}
