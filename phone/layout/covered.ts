import type { Placed } from './layOut';
import type { Phone } from './phones';
import type { Drawn } from './views';

/** What a user reads or fills in, and where it lies on the phone's screen. */
type Line = { drawn: Drawn; bottom: number; isCutOff: boolean; holders: Placed[] };

const isScroller = ({ drawn: { type, props } }: Placed) => type === 'RCTScrollView' && !props.horizontal;

/** What can't be brought above the phone's own bar, and the fields that can't be brought above its keyboard. */
export function findCovered(windows: Placed[], { height, bottom, keyboard }: Phone): string[] {
  const last = windows.flatMap(window => findLines(scrollToEnds(window)));
  const fields = windows
    .flatMap(window => findLines(window))
    .filter(({ drawn }) => drawn.type === 'TextInput' && drawn.props.editable !== false);
  const isOutOfReach = (field: Line) =>
    field.holders.some(isScroller)
      ? !field.holders.some(({ drawn }) => drawn.props.automaticallyAdjustKeyboardInsets)
      : field.bottom > height - keyboard;
  return [
    ...last
      .filter(line => !line.isCutOff && line.bottom > height - bottom + 1)
      .map(({ drawn }) => `"${textOf(drawn)}" ends below the phone's own bar (\`ScrollView\`, \`BottomBar\`)`),
    ...fields
      .filter(isOutOfReach)
      .map(({ drawn }) => `the keyboard covers the field "${textOf(drawn)}" (\`KeyboardAwareScrollView\`)`),
  ];
}

/** The same views when each scroller stands at the end of its content, also of one that is too short to scroll. */
function scrollToEnds(view: Placed): Placed {
  const lengths = view.views.map(({ box }) => box.y + box.height - view.box.height);
  const shift = isScroller(view) && lengths.length > 0 ? Math.max(...lengths) : 0;
  const moved = ({ box, ...inner }: Placed) => ({ ...inner, box: { ...box, y: box.y - shift } });
  return { ...view, views: view.views.map(inner => scrollToEnds(moved(inner))) };
}

function findLines(view: Placed, y = 0, seen = { from: 0, to: Infinity }, holders: Placed[] = []): Line[] {
  const { drawn, style, box, views } = view;
  const top = y + box.y;
  const bottom = top + box.height;
  if (style.display === 'none') return [];
  if (/^(Text|RNSVGSvg)/.test(drawn.type)) {
    return [{ drawn, bottom, isCutOff: bottom <= seen.from || top >= seen.to, holders }];
  }
  const cutsOff = /hidden|scroll/.test(String(style.overflow));
  const within = cutsOff ? { from: Math.max(seen.from, top), to: Math.min(seen.to, bottom) } : seen;
  return views.flatMap(inner => findLines(inner, top, within, [...holders, view]));
}

const textOf = ({ props, children }: Drawn): string =>
  String(props.value || props.placeholder || '') ||
  (children ?? []).map(child => (typeof child === 'string' ? child : textOf(child))).join('');
