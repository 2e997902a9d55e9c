// Runs in a browser's page and draws a screen there. The browser lays it out first, to tell where it differs; then each
// view is moved to where a phone has it.
import { scrollToEnds } from '../ends';
import { type Box, layOut, loadEngine, type Placed } from '../layOut';
import { type Phone, phones, type System } from '../phones';
import type { Drawn } from '../views';
import { giveStyle } from './browserStyle';
import { loadPicture, toParagraph, toSvg } from './contents';
import { type Compared, type Difference, findDifferences } from './differences';

/**
 * The rules for `#phone div` repeat React Native's defaults, such as columns that don't shrink, so
 * that remaining differences come from the screen's own styles. `isolation` keeps a `zIndex` from
 * reaching beyond the view's holder. The bars are selected with `#phone .system`, because
 * `.system` alone would lose to `position: relative` above.
 */
const looks = `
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

const findPictures = (drawn: Drawn): Drawn[] =>
  drawn.type === 'Image'
    ? [drawn]
    : (drawn.children ?? []).flatMap(child => (typeof child === 'string' ? [] : findPictures(child)));

/**
 * Draws a screen on the page, with its pictures from the project's folder, and tells where a browser differs. Its end is
 * what one sees when all is scrolled down.
 */
export async function drawScreen(
  drawn: Drawn[],
  { system, project, isEnd }: { system: System; project: string; isEnd: boolean },
): Promise<Difference[]> {
  const phone = phones[system];
  // `layOut` creates its nodes with this engine, so it has to be loaded first.
  await loadEngine();
  document.body.innerHTML = `<style>${looks}</style><div id="ruler"></div><div id="phone"></div>`;
  // The order follows the markup above: the ruler comes first, then the phone.
  const [ruler, face] = document.querySelectorAll('div');
  giveStyle(face, { width: phone.width, height: phone.height });

  // All pictures load at the same time, but the layout has to wait for them: it asks for their
  // sizes synchronously. They are keyed by the drawn node itself, so a copy of a node would not
  // find its picture.
  const found = drawn
    .flatMap(findPictures)
    .map(async picture => [picture, await loadPicture(picture, project)] as const);
  const pictures = new Map(await Promise.all(found));
  const sizes = {
    text(text: Drawn, room: number) {
      // Without a limit the text stays as wide as its longest line; otherwise it wraps at the
      // given room.
      ruler.style.width = room === Infinity ? 'max-content' : `${room}px`;
      ruler.replaceChildren(toParagraph(text));
      const { width, height } = ruler.children[0].getBoundingClientRect();
      // Rounded down, it would break into one more line.
      return { width: Math.min(width + 0.1, room), height };
    },
    picture(image: Drawn) {
      const { picture, isOwn } = pictures.get(image) ?? {};
      // Only the project's own pictures bring a size. For others the layout has just the style to
      // go by.
      return isOwn && picture ? { width: picture.naturalWidth, height: picture.naturalHeight } : undefined;
    },
  };

  // Filled by `build`, then read by `compare` and `place`. The keys are the placed views
  // themselves, so all three have to work on the same objects.
  const elements = new Map<Placed, HTMLElement>();

  // Texts, pictures and drawings are filled from their drawn node, and views inside them get no
  // element. `compare` would fail on such a view, so these types must not hold any.
  function build(view: Placed) {
    const element = document.createElement('div');
    elements.set(view, element);
    giveStyle(element, view.style);
    const { type, props } = view.drawn;
    if (/^Text/.test(type)) {
      element.className = type === 'TextInput' && !props.multiline ? 'text line' : 'text';
      element.append(toParagraph(view.drawn));
    } else if (type === 'Image') {
      element.append(pictures.get(view.drawn)?.picture ?? '');
    } else if (type.startsWith('RNSVG')) {
      // Shapes that use `currentColor` take their colour from here.
      element.style.color = String(props.color);
      element.innerHTML = toSvg(view.drawn);
    } else {
      element.append(...view.views.map(build));
    }
    return element;
  }

  const placed = layOut(drawn, phone, sizes);
  // `scrollToEnds` is wrapped because `map` also passes an index, which would be taken for
  // `leavesRoom` from the second window on. It returns new views, so everything below uses
  // `windows` and not `placed`.
  const windows = isEnd ? placed.map(view => scrollToEnds(view)) : placed;
  for (const view of windows) {
    const ground = view.drawn.type === 'Modal' && !view.drawn.props.transparent ? 'white' : undefined;
    const element = face.appendChild(build(view));
    // `layOut` gives a window the phone's size only on its layout node, not in `view.style`. The
    // browser therefore needs the box here to start from the same size.
    giveStyle(element, { ...view.box, position: 'absolute', backgroundColor: ground });
  }
  // This has to happen before `place` overwrites the browser's own layout. Scrolled views are not
  // compared, since their boxes are shifted and the browser's are not.
  const differences = isEnd ? [] : windows.map(view => compare(view, elements)).flatMap(findDifferences);
  for (const [view, element] of elements) place(view, element);
  face.insertAdjacentHTML('beforeend', toBars(system, phone));
  return differences;
}

/**
 * Each div on the phone is positioned, so its offsets count from the view that holds it, as the
 * boxes of the layout do.
 */
function compare(view: Placed, elements: Map<Placed, HTMLElement>): Compared {
  const {
    offsetLeft: x,
    offsetTop: y,
    offsetWidth: width,
    offsetHeight: height,
    textContent,
  } = elements.get(view) as HTMLElement;
  const views = view.views.map(inner => compare(inner, elements));
  const { drawn, style, box } = view;
  return { type: drawn.type, style, text: textContent ?? '', phone: box, browser: { x, y, width, height }, views };
}

function place({ box }: { box: Box }, element: HTMLElement) {
  // A browser counts from within the border.
  const { clientLeft = 0, clientTop = 0 } = element.parentElement ?? {};
  // Clears whatever could still move or resize the element. `inset` has a lower priority than
  // `left` and `top` in `giveStyle`, so it is written first and doesn't undo them.
  const free = { margin: 0, minWidth: 0, minHeight: 0, maxWidth: 'none', maxHeight: 'none', inset: 'auto' };
  const { x, y, width, height } = box;
  // With a border of 2 and an `x` of 10, `left` becomes 8, which again lies 10 from the outer
  // edge.
  giveStyle(element, { ...free, position: 'absolute', left: x - clientLeft, top: y - clientTop, width, height });
}

function toBars(system: System, { top, bottom }: Phone) {
  // Android's navigation buttons get a white veil at 80% opacity, while the bar on iOS has no
  // background.
  const [keys, veil] = system === 'ios' ? ['━━━━━━━', 'none'] : ['◁　　　○　　　□', '#fffc'];
  return `<div class="system" style="top: 0; height: ${top}px">9:41</div>
    <div class="system" style="bottom: 0; height: ${bottom}px; background: ${veil}">${keys}</div>`;
}
