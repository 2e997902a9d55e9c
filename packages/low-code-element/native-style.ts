/*
 * Turns CSS declarations into React Native styles and keeps only those on an allowlist.
 * `readDeclaration` first converts each declaration to native names and values, then
 * `toNativeStyle` tests each result against the tables of name patterns and value checks. Because
 * of this order, the patterns match camel-case names and the checks see converted values, such as
 * 12 for "12px".
 */
import type { Values } from '@pelloq/low-code-core';
import toNative from 'css-to-react-native';
import type { ElementStyle } from './element';

/**
 * Doesn't convert strings, so 12 passes but "12" doesn't.
 */
const isNumber = (value: unknown) => Number.isFinite(value);
const isPositive = (value: unknown) => isNumber(value) && Number(value) > 0;
/**
 * Percentages stay strings after conversion, so "50%" is matched as text, while pixel lengths
 * arrive as numbers.
 */
const isLength = (value: unknown) => isNumber(value) || value === 'auto' || /^-?[\d.]+%$/.test(String(value));
const isColor = (value: unknown) => /^(#[\da-f]{3,8}|(rgb|hsl)a?\([\d\s.,%/]+\)|[a-z]+)$/i.test(String(value));
const isAlignment = (value: unknown) => /^(flex-start|flex-end|center|stretch|baseline|space-\w+)$/.test(String(value));
const oneOf =
  (...choices: string[]) =>
  (value: unknown) =>
    choices.includes(String(value));

type Test = (value: unknown) => boolean;

// Supported styles of views, each with a check of its value. All other styles are ignored, since some of them crash the
// app.
const boxStyles: [names: RegExp, isSupported: Test][] = [
  [/^(min|max)?(width|height)$|^(margin|padding)|^(top|right|bottom|left|flexBasis)$|gap$/i, isLength],
  [/^flex(Grow|Shrink)?$|^(opacity|zIndex|aspectRatio|elevation)$|^border\w*(Width|Radius)$/, isNumber],
  [/^backgroundColor$|^border\w*Color$/, isColor],
  [/^(align|justify)(Items|Self|Content)$/, isAlignment],
  [/^flexDirection$/, oneOf('row', 'column', 'row-reverse', 'column-reverse')],
  [/^flexWrap$/, oneOf('wrap', 'nowrap')],
  [/^display$/, oneOf('flex', 'none')],
  [/^position$/, oneOf('relative', 'absolute', 'static')],
  [/^overflow$/, oneOf('visible', 'hidden', 'scroll')],
  [/^borderStyle$/, oneOf('solid', 'dashed', 'dotted')],
];
/**
 * Added to `boxStyles` for text. A font size has to be above zero, whereas letter spacing may be
 * negative.
 */
const textStyles: typeof boxStyles = [
  [/^fontSize$/, isPositive],
  [/^(lineHeight|letterSpacing)$/, isNumber],
  [/^color$/, isColor],
  [/^fontWeight$/, value => /^([1-9]00|bold|normal)$/.test(String(value))],
  [/^fontStyle$/, oneOf('italic', 'normal')],
  [/^textAlign$/, oneOf('left', 'right', 'center', 'justify')],
  [/^textDecorationLine$/, oneOf('none', 'underline', 'line-through')],
];

/** Converts CSS styles to React Native styles. Text styles such as `color` are only included for `kind` "text". */
export function toNativeStyle(css: Values, kind: 'box' | 'text' = 'box'): ElementStyle {
  const known = kind === 'text' ? [...boxStyles, ...textStyles] : boxStyles;
  // A shorthand can yield several styles: "4px 8px" for `margin` becomes four separate margins,
  // each tested on its own. If two declarations set the same name, the later one wins.
  const read = Object.entries(css).flatMap(([name, value]) => Object.entries(readDeclaration(name, value)));
  return Object.fromEntries(
    read.filter(([name, value]) => known.some(([names, test]) => names.test(name) && test(value))),
  );
}

function readDeclaration(name: string, value: unknown): object {
  // Numbers skip the parser and only get a camel-case name: `font-size` with 16 becomes `fontSize`
  // 16.
  if (typeof value === 'number') return { [name.replace(/-(\w)/g, (_, letter) => letter.toUpperCase())]: value };
  try {
    // Numbers without a unit are density-independent pixels.
    return toNative([[name.trim(), String(value ?? '').trim()]]);
  } catch {
    // A declaration that the parser rejects adds no styles, and the others are still converted.
    return {};
  }
}
