import { type Config, Direction, Errata, loadYoga, MeasureMode, type Node, type Yoga } from 'yoga-layout/load';
import type { Phone } from './phones';
import { type Drawn, isWindow, toView, type View } from './views';
import { giveStyle } from './yogaStyle';

export type Size = { width: number; height: number };
/** Where a view lies in the one that holds it. */
export type Box = Size & { x: number; y: number };
export type Placed = Omit<View, 'views'> & { box: Box; views: Placed[] };

export type Sizes = {
  /** What a text takes when it has this much room, which can be endless. */
  text(text: Drawn, room: number): Size;
  /** How large a picture is whose style doesn't say so. */
  picture?(picture: Drawn): Size | undefined;
};

let engine: Yoga;
let config: Config;

/** Fetches React Native's own layout engine, which `layOut` needs. */
export async function loadEngine() {
  engine ??= await loadYoga();
  config = engine.Config.create();
  // React Native keeps to what earlier versions of the engine did.
  config.setErrata(Errata.All);
}

/** Places what is drawn as a phone does: the app, and each window that is open over it. */
export function layOut(drawn: Drawn[], phone: Phone, sizes: Sizes): Placed[] {
  const { width, height } = phone;
  const app: Drawn = { type: 'View', props: {}, children: drawn };
  return [app, ...findWindows(app)].map(root => {
    const view = toView(root, phone);
    const node = toNode({ ...view, style: { ...view.style, width, height } }, sizes);
    node.calculateLayout(width, height, Direction.LTR);
    const placed = place(view, node);
    node.freeRecursive();
    return placed;
  });
}

const findWindows = ({ children }: Drawn): Drawn[] =>
  (children ?? []).flatMap(child =>
    typeof child === 'string' ? [] : [...(isWindow(child) ? [child] : []), ...findWindows(child)],
  );

function toNode({ drawn, style, views }: View, sizes: Sizes) {
  const node = engine.Node.create(config);
  if (drawn.type === 'Image') giveStyle(node, { ...sizes.picture?.(drawn), ...style });
  else giveStyle(node, style);
  if (drawn.type.startsWith('Text')) {
    node.setMeasureFunc((room, mode) => sizes.text(drawn, mode === MeasureMode.Undefined ? Infinity : room));
  }
  for (const [index, view] of views.entries()) node.insertChild(toNode(view, sizes), index);
  return node;
}

function place(view: View, node: Node): Placed {
  const { left: x, top: y, width, height } = node.getComputedLayout();
  const views = view.views.map((inner, index) => place(inner, node.getChild(index)));
  return { ...view, box: { x, y, width, height }, views };
}
