/*
 * Reads the tree of drawn views and reports which texts the open screen shows and what would go
 * wrong on a phone. The walks are recursive and stop at screens that lie below another one, so
 * covered routes don't contribute. findScreen narrows the tree to one route, and findFaults joins
 * two walks: one hands down the nearest accessible view, the other the style of the direct parent.
 */
import type { screen } from '@testing-library/react-native/pure';
import type { ViewStyle } from 'react-native';
import { textOf } from './layout/views';

type Node = Exclude<ReturnType<typeof screen.toJSON>, null | unknown[]>;
/**
 * Either true, for a value passed on unchanged, or an object whose process function converts the
 * value for the native side.
 */
type Attribute = true | { process?: (value: unknown) => unknown };

const { StyleSheet } = require('react-native');
const attributes: Record<string, Attribute | undefined> =
  // biome-ignore lint/suspicious/noReactNativeDeepImports: nothing else lists them
  require('react-native/Libraries/Components/View/ReactNativeStyleAttributes').default;

const isBelow = ({ type, props }: Node) => type === 'RNSScreen' && props['aria-hidden'];

/** What the route of this key draws, without its header. */
export function findScreen(node: Node, key: string): Node[] {
  // Comes before the comparison of the key, so a covered route yields an empty list even if its
  // key matches.
  if (isBelow(node)) return [];
  if (node.props.id === key) return [node];
  return (node.children ?? []).flatMap(child => (typeof child === 'string' ? [] : findScreen(child, key)));
}

/** The texts of the open screen, those in fields too. Pages and videos are named; what is empty has an empty text. */
export function findTexts(node: Node): string[] {
  if (isBelow(node)) return [];
  if (node.type === 'Text') return [textOf(node)];
  if (node.type === 'TextInput') return [node.props.value ?? ''];
  if (/WebView|Video/.test(node.type)) return [node.type];
  // A view without children counts as one empty text, so a View that holds the text A and an empty
  // View gives ['A', ''].
  return node.children?.flatMap(child => (typeof child === 'string' ? [] : findTexts(child))) ?? [''];
}

/** What a browser forgives on the open screen, and a phone doesn't. */
export function findFaults(node: Node): string[] {
  return [...findUnreadable(node), ...findUndrawable(node)];
}

/** Buttons that a screen reader can't name, or can't reach: on iOS it takes what holds them for a single thing. */
function findUnreadable(node: Node, holder?: Node): string[] {
  // Skips the whole subtree, because a screen reader doesn't reach it either.
  if (isBelow(node) || node.props.accessibilityElementsHidden) return [];
  // Text is left out so that an accessible label within a button isn't taken for a second button.
  const isFound = node.type !== 'Text' && node.props.accessible === true;
  const faults = [];
  // An accessible row named A that holds a button named B reports B as out of reach inside of A.
  if (isFound && holder) faults.push(`"${nameOf(node)}" is out of reach inside of "${nameOf(holder)}"`);
  if (isFound && !nameOf(node)) faults.push(`nameless ${node.type} ${JSON.stringify(node.props)}`);
  // The innermost accessible view becomes the holder, so a fault names the closest one.
  const inner = isFound ? node : holder;
  return [
    ...faults,
    ...(node.children ?? []).flatMap(child => (typeof child === 'string' ? [] : findUnreadable(child, inner))),
  ];
}

/**
 * A label comes before a placeholder, and that before the joined texts of the children. ?? passes
 * over missing values only, so an empty label still wins and counts as nameless.
 */
const nameOf = ({ props, children }: Node): string =>
  props.accessibilityLabel ??
  props.placeholder ??
  (children ?? []).map(child => (typeof child === 'string' ? child : nameOf(child))).join('');

/** Styles that a phone reads otherwise than a browser, the second of what holds the view. */
const misread: [what: string, (style: ViewStyle, holder: ViewStyle) => boolean][] = [
  [
    "flexBasis: 'auto' counts for nothing beside flex: 1 (`ownSize`)",
    s => Number(s.flex) > 0 && s.flexBasis === 'auto',
  ],
  ['aspectRatio loses the margin beside it (put that on a view around)', s => !!s.aspectRatio && hasMargin(s)],
  [
    'a negative margin counts for nothing in a wrapping row that centres (`alignSelf`)',
    (s, { flexWrap, alignItems }) =>
      flexWrap === 'wrap' && alignItems === 'center' && !s.alignSelf && Math.min(...margins(s)) < 0,
  ],
];
/**
 * Values that aren't plain numbers count as 0: { marginTop: -4, marginLeft: 'auto', padding: 8 }
 * gives [-4, 0]. Without margins the list is empty and Math.min returns Infinity, which isn't
 * negative.
 */
const margins = (style: ViewStyle) =>
  Object.entries(style).flatMap(([name, value]) => (name.startsWith('margin') ? Number(value) || 0 : []));
const hasMargin = (style: ViewStyle) => margins(style).some(margin => margin !== 0);

function findUndrawable(node: Node, holder: ViewStyle = {}): string[] {
  if (isBelow(node)) return [];
  const { type, props, children } = node;
  // Finds further style props such as contentContainerStyle by their ending. They are checked for
  // unknown styles, while the rules on misread styles apply to style alone.
  const styles = Object.keys(props).filter(name => /style$/i.test(name));
  const style = StyleSheet.flatten(props.style) ?? {};
  return [
    ...(type === 'RCTScrollView' && props.keyboardShouldPersistTaps !== 'handled'
      ? [`a press among "${findTexts(node).join(' ').slice(0, 40)}" only closes the keyboard`]
      : []),
    ...(type === 'Text' && props.allowFontScaling !== false ? [`"${textOf(node)}" grows with the system's font`] : []),
    ...misread.filter(([, applies]) => applies(style, holder)).map(([what]) => `${what}: ${JSON.stringify(style)}`),
    ...styles.flatMap(name => findUnknownStyles(StyleSheet.flatten(props[name]) ?? {})),
    ...(children ?? []).flatMap(child => {
      // A string directly inside a view makes React Native throw, while a browser simply draws it.
      if (typeof child !== 'string') return findUndrawable(child, style);
      return type === 'Text' ? [] : [`text outside of a Text: "${child}"`];
    }),
  ];
}

/**
 * Null and undefined mean that a style isn't set, so they aren't faults.
 */
const findUnknownStyles = (style: object) =>
  Object.entries(style)
    .filter(([name, value]) => value !== undefined && value !== null && !isKnown(name, value))
    .map(([name, value]) => `unknown style ${name}: ${JSON.stringify(value)}`);

function isKnown(name: string, value: unknown) {
  const attribute = attributes[name];
  // Without a process function there is nothing to check the value with, so being listed is
  // enough. A name that isn't listed is unknown.
  if (attribute === true || !attribute?.process) return attribute !== undefined;
  // A converter returns null or undefined for a value it can't read, and both count as unknown:
  // backgroundColor: 'blu' is reported although the name exists.
  return (attribute.process(value) ?? undefined) !== undefined;
}
