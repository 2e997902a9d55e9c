import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';

const containerKeys = [
  ...['margin', 'marginLeft', 'marginBottom', 'marginEnd', 'marginHorizontal', 'marginRight', 'marginStart'],
  ...['marginTop', 'marginVertical', 'width', 'height', 'maxWidth', 'maxHeight'],
];
const textKeys = ['fontSize', 'textAlign', 'fontWeight', 'color'];

function split(style: StyleProp<TextStyle>, keys: string[]): [picked: TextStyle, rest: TextStyle] {
  const entries = Object.entries(StyleSheet.flatten(style) ?? {});
  const isPicked = ([key]: [string, unknown]) => keys.includes(key);
  return [Object.fromEntries(entries.filter(isPicked)), Object.fromEntries(entries.filter(entry => !isPicked(entry)))];
}

/** What places an element among others, apart from what it looks like. */
export function splitContainerStyle(style: StyleProp<TextStyle>) {
  const [containerStyle, restStyle] = split(style, containerKeys);
  return { containerStyle, restStyle };
}

export function splitTextStyle(style: StyleProp<TextStyle>) {
  const [textStyle, restStyle] = split(style, textKeys);
  return { textStyle, restStyle };
}
