/*
 * Walks the JSON tree of a rendered app to collect a screen's content, the visible texts, or
 * problems that a browser would not reveal. Each walk stops at hidden screens, so what stays
 * mounted beneath the open one is left out. `findProblems` joins two walks that hand down
 * different things: the accessibility walk the nearest accessible view, the style walk the direct
 * parent's style. Problems come back as messages, and an empty list means that none was found.
 */
import type { screen } from '@testing-library/react-native/pure';
import type { ViewStyle } from 'react-native';
import { getText } from './layout/views';

type RenderedNode = Exclude<ReturnType<typeof screen.toJSON>, null | unknown[]>;
type Attribute = true | { process?: (value: unknown) => unknown };

const { StyleSheet } = require('react-native');
const attributes: Record<string, Attribute | undefined> =
  // biome-ignore lint/suspicious/noReactNativeDeepImports: nothing else lists them
  require('react-native/Libraries/Components/View/ReactNativeStyleAttributes').default;

const isHiddenScreen = ({ type, props }: RenderedNode) => type === 'RNSScreen' && props['aria-hidden'];

/** Returns the content of the screen with this route key, without its header. */
export function findScreenContent(node: RenderedNode, key: string): RenderedNode[] {
  if (isHiddenScreen(node)) return [];
  // A match ends the descent, so a node with the same id further inside isn't listed a second
  // time.
  if (node.props.id === key) return [node];
  return (node.children ?? []).flatMap(child => (typeof child === 'string' ? [] : findScreenContent(child, key)));
}

/**
 * Returns the texts of the open screen, including input values. Web views and videos are represented by their type,
 * empty views by an empty string.
 */
export function getTexts(node: RenderedNode): string[] {
  if (isHiddenScreen(node)) return [];
  // Ends the walk too: a Text with others nested in it gives one entry, not several.
  if (node.type === 'Text') return [getText(node)];
  if (node.type === 'TextInput') return [node.props.value ?? ''];
  if (/WebView|Video/.test(node.type)) return [node.type];
  // Only a node whose children are null gives the empty string. One whose children are all hidden
  // screens gives an empty list.
  return node.children?.flatMap(child => (typeof child === 'string' ? [] : getTexts(child))) ?? [''];
}

/** Finds problems on the open screen that only occur on phones, not in browsers. */
export function findProblems(node: RenderedNode): string[] {
  return [...findAccessibilityProblems(node), ...findStyleProblems(node)];
}

/**
 * Finds buttons without an accessible name, and buttons inside another accessible view. iOS screen readers can't reach
 * the latter.
 */
function findAccessibilityProblems(node: RenderedNode, parent?: RenderedNode): string[] {
  if (isHiddenScreen(node) || node.props.accessibilityElementsHidden) return [];
  // A Text is neither reported nor remembered as the outer view, even if it is accessible.
  const isFound = node.type !== 'Text' && node.props.accessible === true;
  const faults = [];
  if (isFound && parent)
    faults.push(
      `"${getAccessibleName(node)}" can't be reached by a screen reader inside "${getAccessibleName(parent)}"`,
    );
  if (isFound && !getAccessibleName(node))
    faults.push(`${node.type} without an accessible name: ${JSON.stringify(node.props)}`);
  // Plain views pass on the accessible view around them, so a button in a plain view in a button
  // is still reported, with the outer button's name.
  const inner = isFound ? node : parent;
  return [
    ...faults,
    ...(node.children ?? []).flatMap(child =>
      typeof child === 'string' ? [] : findAccessibilityProblems(child, inner),
    ),
  ];
}

/**
 * `??` passes over null and undefined only: an empty label ends the search and counts as no name,
 * whatever text the children have.
 */
const getAccessibleName = ({ props, children }: RenderedNode): string =>
  props.accessibilityLabel ??
  props.placeholder ??
  (children ?? []).map(child => (typeof child === 'string' ? child : getAccessibleName(child))).join('');

/**
 * Styles that a phone's layout engine interprets differently than a browser. The second parameter is the parent's
 * style.
 */
const misreadStyles: [what: string, (style: ViewStyle, parent: ViewStyle) => boolean][] = [
  [
    "flexBasis: 'auto' has no effect next to flex: 1 (use `ownSize`)",
    s => Number(s.flex) > 0 && s.flexBasis === 'auto',
  ],
  [
    'a margin reduces the size of a view with aspectRatio (move the margin to a parent view)',
    s => !!s.aspectRatio && hasMargin(s),
  ],
  [
    "a negative margin has no effect in a wrapping row with centred items (use `alignSelf: 'stretch'`)",
    (s, { flexWrap, alignItems }) =>
      flexWrap === 'wrap' && alignItems === 'center' && !s.alignSelf && Math.min(...getMargins(s)) < 0,
  ],
];
/**
 * Values that aren't numbers count as 0: `{ margin: 'auto', marginTop: -8 }` gives `[0, -8]`.
 * Without margins the list is empty, and its `Math.min` is Infinity, never negative.
 */
const getMargins = (style: ViewStyle) =>
  Object.entries(style).flatMap(([name, value]) => (name.startsWith('margin') ? Number(value) || 0 : []));
const hasMargin = (style: ViewStyle) => getMargins(style).some(margin => margin !== 0);

function findStyleProblems(node: RenderedNode, parent: ViewStyle = {}): string[] {
  if (isHiddenScreen(node)) return [];
  const { type, props, children } = node;
  // Also finds props such as `contentContainerStyle`. Their names and values are checked below,
  // while the layout rules read `style` alone.
  const styles = Object.keys(props).filter(name => /style$/i.test(name));
  const style = StyleSheet.flatten(props.style) ?? {};
  return [
    ...(type === 'RCTScrollView' && props.keyboardShouldPersistTaps !== 'handled'
      ? [`the first press in "${getTexts(node).join(' ').slice(0, 40)}" only closes the keyboard`]
      : []),
    ...(type === 'Text' && props.allowFontScaling !== false
      ? [`"${getText(node)}" is scaled by the system's font size`]
      : []),
    ...misreadStyles
      .filter(([, applies]) => applies(style, parent))
      .map(([what]) => `${what}: ${JSON.stringify(style)}`),
    ...styles.flatMap(name => findUnknownStyles(StyleSheet.flatten(props[name]) ?? {})),
    ...(children ?? []).flatMap(child => {
      // Hands down this node's style only, not one merged with those further up, because the rules
      // compare a view with its direct parent.
      if (typeof child !== 'string') return findStyleProblems(child, style);
      return type === 'Text' ? [] : [`string outside a Text component: "${child}"`];
    }),
  ];
}

const findUnknownStyles = (style: object) =>
  Object.entries(style)
    .filter(([name, value]) => value !== undefined && value !== null && !isKnown(name, value))
    .map(([name, value]) => `unknown style ${name}: ${JSON.stringify(value)}`);

function isKnown(name: string, value: unknown) {
  const attribute = attributes[name];
  // Names missing from the table are unknown. Those listed as `true`, or without a `process`
  // function, are known with any value.
  if (attribute === true || !attribute?.process) return attribute !== undefined;
  // A processor that returns null or undefined has rejected the value, so a misspelt colour is
  // reported although `color` is a known name. Results such as 0 or false are accepted.
  return (attribute.process(value) ?? undefined) !== undefined;
}
