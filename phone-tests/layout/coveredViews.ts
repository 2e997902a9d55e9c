import type { PlacedView } from './computeLayout';
import type { Phone } from './phones';
import { isScroller, moveToScrollEnds } from './scrolling';
import { getText, type RenderedNode } from './views';

/** The area in which a node is visible, as limited by its parents. */
type VisibleArea = {
  from: number;
  to: number;
  /** Bottom edge of the outermost vertical scroll view. */
  scrollerEnd?: number;
  adjustsForKeyboard?: boolean;
};

/** A text, icon or input with its vertical position on the screen. */
type PositionedNode = VisibleArea & { rendered: RenderedNode; top: number; bottom: number };

/**
 * Returns an error for each text that can't be scrolled above the system's navigation bar, and for each input that
 * can't be scrolled above the keyboard. With `mustShowFocusedInput`, the focused input also has to be visible without
 * scrolling.
 */
export function findCoveredViews(
  roots: PlacedView[],
  { height, bottom, keyboard }: Phone,
  mustShowFocusedInput: boolean,
): string[] {
  // Scrolls to the end even if the content is short, because real data can be longer than the sandbox's.
  const last = roots
    .flatMap(root => findPositions(moveToScrollEnds(root, true)))
    .filter(line => line.bottom > line.from && line.top < line.to && line.bottom > height - bottom + 1);
  const fields = roots.flatMap(findTextInputs).filter(field => !field.adjustsForKeyboard);
  const covered = fields.filter(field => (field.scrollerEnd ?? field.bottom) > height - keyboard);
  const typedIn = mustShowFocusedInput ? fields.slice(-1) : [];
  return [
    ...last.map(
      ({ rendered }) =>
        `"${getText(rendered)}" is covered by the system's navigation bar (use \`ScrollView\` or \`BottomBar\`)`,
    ),
    ...covered.map(
      ({ rendered }) =>
        `the keyboard covers the input "${rendered.props.value || rendered.props.placeholder}" (use \`KeyboardAwareScrollView\`, or \`KeyboardSpacer\` in a sheet)`,
    ),
    ...typedIn
      .filter(({ top, bottom, from, to }) => top < from || bottom > to)
      .map(
        ({ rendered }) =>
          `the focused input "${rendered.props.value || rendered.props.placeholder}" is not scrolled into view`,
      ),
  ];
}

/** Returns all editable text inputs. In the tests, the last one has the focus. */
export const findTextInputs = (view: PlacedView) =>
  findPositions(view).filter(({ rendered }) => rendered.type === 'TextInput' && rendered.props.editable !== false);

function findPositions(view: PlacedView, y = 0, within: VisibleArea = { from: 0, to: Infinity }): PositionedNode[] {
  const { rendered, style, box, views } = view;
  const top = y + box.y;
  const bottom = top + box.height;
  if (style.display === 'none') return [];
  if (/^(Text|RNSVGSvg)/.test(rendered.type)) return [{ ...within, rendered, top, bottom }];
  const inner = { ...within };
  if (/hidden|scroll/.test(String(style.overflow))) {
    inner.from = Math.max(within.from, top);
    inner.to = Math.min(within.to, bottom);
  }
  if (isScroller(view)) {
    inner.scrollerEnd ??= bottom;
    inner.adjustsForKeyboard ||= rendered.props.automaticallyAdjustKeyboardInsets === true;
  }
  return views.flatMap(each => findPositions(each, top, inner));
}
