// Runs in a browser and renders a screen that was saved by a phone test. The browser first computes its own layout to
// find the differences. Then each view is moved to its position on a phone.

import { type Box, computeLayout, loadLayoutEngine, type PlacedView } from '../computeLayout';
import { type Phone, phones, type System } from '../phones';
import { moveToScrollEnds } from '../scrolling';
import type { RenderedNode } from '../views';
import { applyBrowserStyle } from './browserStyle';
import { loadImage, toParagraph, toSvg } from './contents';
import { type Compared, type Difference, findDifferences } from './differences';

/**
 * Gives each `div` on the phone the defaults of React Native: a column, no shrinking, sizes that
 * include the border. Without them, nearly any screen would differ from the phone. The ruler lies
 * outside `#phone`, so its own `fit-content` rule makes a paragraph only as wide as its text.
 */
const stylesheet = `
  body { margin: 0; font: 14px Arial, sans-serif; }
  #phone { position: relative; overflow: hidden; }
  #phone div { position: relative; display: flex; flex-direction: column; flex-shrink: 0; box-sizing: border-box;
    min-width: 0; min-height: 0; border: 0 solid black; isolation: isolate; }
  #phone .text { flex-shrink: 1; overflow: hidden; }
  #phone .line { justify-content: center; }
  p { margin: 0; white-space: pre-wrap; overflow-wrap: anywhere; }
  p.short { display: -webkit-box; -webkit-box-orient: vertical; overflow: hidden; }
  #ruler { position: absolute; visibility: hidden; }
  #ruler p { width: fit-content; }
  img, svg { width: 100%; height: 100%; object-fit: cover; overflow: visible; }
  #phone .system { position: absolute; left: 0; right: 0; text-align: center; justify-content: center; font-weight: bold; }
`;

/**
 * Doesn't look inside an image, and skips plain strings, which have no children.
 */
const findImages = (rendered: RenderedNode): RenderedNode[] =>
  rendered.type === 'Image'
    ? [rendered]
    : (rendered.children ?? []).flatMap(child => (typeof child === 'string' ? [] : findImages(child)));

/**
 * Renders a screen and returns where the browser's layout differs. Images are loaded from the project's folder. `isEnd`
 * renders scroll views scrolled to their end.
 */
export async function renderScreen(
  rendered: RenderedNode[],
  { system, project, isEnd }: { system: System; project: string; isEnd: boolean },
): Promise<Difference[]> {
  const phone = phones[system];
  // Awaited before anything is computed, as the layout below runs synchronously.
  await loadLayoutEngine();
  document.body.innerHTML = `<style>${stylesheet}</style><div id="ruler"></div><div id="phone"></div>`;
  // Destructured in the order of the markup, so swapping the two divs there would swap their
  // roles.
  const [ruler, phoneElement] = document.querySelectorAll('div');
  applyBrowserStyle(phoneElement, { width: phone.width, height: phone.height });

  // Each entry pairs a node with its loaded image. `loadImage` replaces an image that can't be
  // decoded, so one broken image doesn't make `Promise.all` reject.
  const found = rendered
    .flatMap(findImages)
    .map(async picture => [picture, await loadImage(picture, project)] as const);
  const pictures = new Map(await Promise.all(found));
  // These callbacks answer at once, without promises. That is why the images are loaded beforehand
  // and texts are measured in the live page.
  const sizes = {
    measureText(text: RenderedNode, room: number) {
      // Endless room can't be written in pixels, so the text then gets its natural width.
      ruler.style.width = room === Infinity ? 'max-content' : `${room}px`;
      // Replaces the previous text, so the ruler holds a single paragraph and `children[0]` is the
      // one to measure.
      ruler.replaceChildren(toParagraph(text));
      const { width, height } = ruler.children[0].getBoundingClientRect();
      // Rounding down could cause another line break.
      return { width: Math.min(width + 0.1, room), height };
    },
    measureImage(image: RenderedNode) {
      const { picture, isOwn } = pictures.get(image) ?? {};
      // Remote images and placeholders report no size, because their natural size says nothing
      // about the project's own layout.
      return isOwn && picture ? { width: picture.naturalWidth, height: picture.naturalHeight } : undefined;
    },
  };

  // Links each view to its element. A `Map` keeps the order of insertion, and `build` adds a view
  // before its children, so holders are also moved before what they hold.
  const elements = new Map<PlacedView, HTMLElement>();

  // Only the last branch descends into `view.views`. A text, image or drawing with views of its
  // own would leave them without an element, and `compare` would throw when it reads their
  // offsets.
  function build(view: PlacedView) {
    const element = document.createElement('div');
    elements.set(view, element);
    applyBrowserStyle(element, view.style);
    const { type, props } = view.rendered;
    if (/^Text/.test(type)) {
      element.className = type === 'TextInput' && !props.multiline ? 'text line' : 'text';
      element.append(toParagraph(view.rendered));
    } else if (type === 'Image') {
      element.append(pictures.get(view.rendered)?.picture ?? '');
    } else if (type.startsWith('RNSVG')) {
      // `toSvg` writes `currentColor` for inherited colours, which the browser then resolves to
      // this one.
      element.style.color = String(props.color);
      element.innerHTML = toSvg(view.rendered);
    } else {
      element.append(...view.views.map(build));
    }
    return element;
  }

  const placed = computeLayout(rendered, phone, sizes);
  // The arrow function matters: passing `moveToScrollEnds` directly would hand it the index as
  // `leavesRoom`, so short content would move down in every root but the first. The result
  // consists of copies, which are the keys of `elements` from here on.
  const roots = isEnd ? placed.map(view => moveToScrollEnds(view)) : placed;
  for (const view of roots) {
    // An opaque modal is given a white ground, so that the app below doesn't show through.
    const ground = view.rendered.type === 'Modal' && !view.rendered.props.transparent ? 'white' : undefined;
    const element = phoneElement.appendChild(build(view));
    // Takes the root out of the flow and fixes its size. Otherwise several roots would be stacked
    // below each other in the phone's column.
    applyBrowserStyle(element, { ...view.box, position: 'absolute', backgroundColor: ground });
  }
  // Reads the offsets while the browser's own layout still stands. After `moveElement` both sides
  // would agree and nothing would be found. With `isEnd` the boxes have been shifted, so a
  // comparison would report the scrolling itself.
  const differences = isEnd ? [] : roots.map(view => compare(view, elements)).flatMap(findDifferences);
  for (const [view, element] of elements) moveElement(view, element);
  phoneElement.insertAdjacentHTML('beforeend', createSystemBars(system, phone));
  return differences;
}

/**
 * Offsets are whole pixels and relative to the nearest positioned ancestor, which is the holder
 * because of the stylesheet. The tolerance in `findDifferences` absorbs the rounding.
 */
function compare(view: PlacedView, elements: Map<PlacedView, HTMLElement>): Compared {
  const {
    offsetLeft: x,
    offsetTop: y,
    offsetWidth: width,
    offsetHeight: height,
    textContent,
  } = elements.get(view) as HTMLElement;
  const views = view.views.map(inner => compare(inner, elements));
  const { rendered, style, box } = view;
  return { type: rendered.type, style, text: textContent ?? '', phone: box, browser: { x, y, width, height }, views };
}

function moveElement({ box }: { box: Box }, element: HTMLElement) {
  // Browsers position children relative to the inside of the border.
  const { clientLeft = 0, clientTop = 0 } = element.parentElement ?? {};
  // The view's own margins and limits are already part of its computed box. Left in place, a
  // margin would shift it a second time, and a `maxWidth` could still cut its width.
  const free = { margin: 0, minWidth: 0, minHeight: 0, maxWidth: 'none', maxHeight: 'none', inset: 'auto' };
  const { x, y, width, height } = box;
  applyBrowserStyle(element, {
    ...free,
    position: 'absolute',
    left: x - clientLeft,
    top: y - clientTop,
    width,
    height,
  });
}

/**
 * The bars are added after the views and have no entry in `elements`, so they are neither compared
 * nor moved. Their heights come from the phone: on Android 24 at the top and 48 at the bottom.
 */
function createSystemBars(system: System, { top, bottom }: Phone) {
  const [keys, veil] = system === 'ios' ? ['━━━━━━━', 'none'] : ['◁　　　○　　　□', '#fffc'];
  return `<div class="system" style="top: 0; height: ${top}px">9:41</div>
    <div class="system" style="bottom: 0; height: ${bottom}px; background: ${veil}">${keys}</div>`;
}
