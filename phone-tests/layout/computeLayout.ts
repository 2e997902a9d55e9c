import { type Config, Direction, Errata, loadYoga, MeasureMode, type Node, type Yoga } from 'yoga-layout/load';
import type { Phone } from './phones';
import { isModal, type LayoutView, type RenderedNode, toLayoutView } from './views';
import { applyYogaStyle } from './yogaStyle';

export type Size = { width: number; height: number };
/** Position of a view relative to its parent. */
export type Box = Size & { x: number; y: number };
export type PlacedView = Omit<LayoutView, 'views'> & { box: Box; views: PlacedView[] };

export type Measures = {
  /** Returns the size of a text for the available width, which can be Infinity. */
  measureText(text: RenderedNode, maxWidth: number): Size;
  /** Returns the size of an image that has no size in its style. */
  measureImage?(picture: RenderedNode): Size | undefined;
};

let engine: Yoga;
let config: Config;

/** Loads Yoga, React Native's layout engine. Must be called before `computeLayout`. */
export async function loadLayoutEngine() {
  engine ??= await loadYoga();
  config = engine.Config.create();
  // React Native uses the engine's compatibility mode for earlier versions.
  config.setErrata(Errata.All);
}

/** Computes the layout of the app and of each open modal, as on a phone. */
export function computeLayout(rendered: RenderedNode[], phone: Phone, measures: Measures): PlacedView[] {
  const { width, height } = phone;
  const app: RenderedNode = { type: 'View', props: {}, children: rendered };
  return [app, ...findModals(app)].map(root => {
    const view = toLayoutView(root, phone);
    const node = createYogaNode({ ...view, style: { ...view.style, width, height } }, measures);
    node.calculateLayout(width, height, Direction.LTR);
    const placed = readPositions(view, node);
    node.freeRecursive();
    return placed;
  });
}

const findModals = ({ children }: RenderedNode): RenderedNode[] =>
  (children ?? []).flatMap(child =>
    typeof child === 'string' ? [] : [...(isModal(child) ? [child] : []), ...findModals(child)],
  );

function createYogaNode({ rendered, style, views }: LayoutView, sizes: Measures) {
  const node = engine.Node.create(config);
  if (rendered.type === 'Image') applyYogaStyle(node, { ...sizes.measureImage?.(rendered), ...style });
  else applyYogaStyle(node, style);
  if (rendered.type.startsWith('Text')) {
    node.setMeasureFunc((room, mode) => sizes.measureText(rendered, mode === MeasureMode.Undefined ? Infinity : room));
  }
  for (const [index, view] of views.entries()) node.insertChild(createYogaNode(view, sizes), index);
  return node;
}

function readPositions(view: LayoutView, node: Node): PlacedView {
  const { left: x, top: y, width, height } = node.getComputedLayout();
  const views = view.views.map((inner, index) => readPositions(inner, node.getChild(index)));
  return { ...view, box: { x, y, width, height }, views };
}
