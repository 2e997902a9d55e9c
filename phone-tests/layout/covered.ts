import { isScroller, scrollToEnds } from './ends';
import type { Placed } from './layOut';
import type { Phone } from './phones';
import { type Drawn, textOf } from './views';

/** What a line's holders say about where it can be seen. */
type Within = {
  from: number;
  to: number;
  /** Where the outermost of those ends that scroll up and down. */
  scrollerEnd?: number;
  makesRoom?: boolean;
};

/** What a user reads or fills in, and where it ends on the phone's screen. */
type Line = Within & { drawn: Drawn; top: number; bottom: number };

/**
 * Lines that can't be scrolled above the phone's own bar, fields that can't be scrolled above its keyboard, and, where the
 * app has to scroll there itself, the one in which one types when it is out of sight.
 */
export function findCovered(
  windows: Placed[],
  { height, bottom, keyboard }: Phone,
  mustShowOpenField: boolean,
): string[] {
  // Elsewhere there is more to show than in the sandbox.
  const last = windows
    .flatMap(window => findLines(scrollToEnds(window, true)))
    .filter(line => line.bottom > line.from && line.top < line.to && line.bottom > height - bottom + 1);
  const fields = windows.flatMap(findFields).filter(field => !field.makesRoom);
  const covered = fields.filter(field => (field.scrollerEnd ?? field.bottom) > height - keyboard);
  const typedIn = mustShowOpenField ? fields.slice(-1) : [];
  return [
    ...last.map(({ drawn }) => `"${textOf(drawn)}" ends below the phone's own bar (\`ScrollView\`, \`BottomBar\`)`),
    ...covered.map(
      ({ drawn }) =>
        `the keyboard covers the field "${drawn.props.value || drawn.props.placeholder}" (\`KeyboardAwareScrollView\`, in a sheet \`KeyboardSpacer\`)`,
    ),
    ...typedIn
      .filter(({ top, bottom, from, to }) => top < from || bottom > to)
      .map(({ drawn }) => `nobody sees what is typed into "${drawn.props.value || drawn.props.placeholder}"`),
  ];
}

/** Those in which one can type. The keyboard opens for the last one in the tests. */
export const findFields = (view: Placed) =>
  findLines(view).filter(({ drawn }) => drawn.type === 'TextInput' && drawn.props.editable !== false);

function findLines(view: Placed, y = 0, within: Within = { from: 0, to: Infinity }): Line[] {
  const { drawn, style, box, views } = view;
  const top = y + box.y;
  const bottom = top + box.height;
  if (style.display === 'none') return [];
  if (/^(Text|RNSVGSvg)/.test(drawn.type)) return [{ ...within, drawn, top, bottom }];
  const inner = { ...within };
  if (/hidden|scroll/.test(String(style.overflow))) {
    inner.from = Math.max(within.from, top);
    inner.to = Math.min(within.to, bottom);
  }
  if (isScroller(view)) {
    inner.scrollerEnd ??= bottom;
    inner.makesRoom ||= drawn.props.automaticallyAdjustKeyboardInsets === true;
  }
  return views.flatMap(each => findLines(each, top, inner));
}
