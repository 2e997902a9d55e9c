/*
 * Translates a React Native style into setter calls on a Yoga node. A property's name decides
 * which group it belongs to, and the setter's name is built from it, so `flexGrow: 1` becomes
 * `setFlexGrow(1)`. Properties that match no group, such as colours, and values that can't be
 * converted are skipped, which leaves the node's setting as it was.
 */
import * as yoga from 'yoga-layout/load';
import type { Style } from './views';

const choices: Record<string, object> = {
  display: yoga.Display,
  position: yoga.PositionType,
  overflow: yoga.Overflow,
  flexDirection: yoga.FlexDirection,
  flexWrap: yoga.Wrap,
  justifyContent: yoga.Justify,
  alignItems: yoga.Align,
  alignSelf: yoga.Align,
  alignContent: yoga.Align,
};
const lengths = /^(flex(Grow|Shrink|Basis)?|aspectRatio|width|height|(min|max)(Width|Height))$/;
/**
 * `marginTop` gives the kind `margin` and the edge `Top`. `borderWidth` gives an empty edge, which
 * stands for all edges. The anchors keep out names such as `borderRadius`.
 */
const edges = /^(margin|padding|border)(Vertical|Horizontal|Top|Right|Bottom|Left|Start|End|)(Width)?$/;
const sides = /^(top|right|bottom|left|start|end)$/;
const gaps = /^(row|column|)gap$/i;

/** Converts a style value to the name in Yoga's enums, such as "flex-start" to `FlexStart`. */
const toName = (text: string) => text.replace(/(?:^|-)(\w)/g, (_, letter) => letter.toUpperCase());

/** Applies a React Native style to a node of the layout engine. */
export function applyYogaStyle(node: yoga.Node, style: Style) {
  const set = (name: string, ...values: unknown[]) =>
    (node as unknown as Record<string, (...values: unknown[]) => void>)[`set${name}`](...values);
  const getEdge = (name: string) => yoga.Edge[(name || 'All') as keyof typeof yoga.Edge];

  for (const [name, value] of Object.entries(style)) {
    const [, kind, edge = ''] = edges.exec(name) ?? [];
    if (name in choices) {
      const choice = choices[name][toName(String(value)) as never];
      // Yoga's `setPosition` takes the offset of an edge, so the kind of positioning needs another
      // setter.
      if (choice !== undefined) set(name === 'position' ? 'PositionType' : toName(name), choice);
    } else if (typeof value === 'number' || /^(auto|[\d.-]+%)$/.test(String(value))) {
      if (lengths.test(name)) set(toName(name), value);
      else if (kind) set(toName(kind), getEdge(edge), value);
      else if (sides.test(name)) set('Position', getEdge(toName(name)), value);
      else if (name === 'inset') set('Position', yoga.Edge.All, value);
      else if (gaps.test(name)) set('Gap', yoga.Gutter[(toName(name.slice(0, -3)) || 'All') as never], value);
    }
  }
}
