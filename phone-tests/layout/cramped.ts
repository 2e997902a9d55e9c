import type { Box, Placed } from './layOut';
import { estimateText } from './textSize';
import { textOf } from './views';

/** A text on the phone's screen, and what stands between it and the screen, from the outermost on. */
type Shown = { text: string; box: Box; needs: number; holders: Placed[] };

/** Texts that a user should read and can't: those without room, and those on which another one lies. */
export function findCramped(windows: Placed[]): string[] {
  const texts = windows.map(window => findTexts(window, window.box, []));
  return texts.flatMap(shown => [
    ...shown.filter(({ box, needs }) => box.width < needs).map(({ text }) => `"${text}" has no room`),
    ...shown.flatMap((upper, index) =>
      shown
        .slice(0, index)
        .filter(lower => isOn(upper, lower))
        .map(lower => `"${upper.text}" lies on "${lower.text}"`),
    ),
  ]);
}

function findTexts(view: Placed, box: Box, holders: Placed[]): Shown[] {
  const { drawn, style, views } = view;
  if (style.display === 'none') return [];
  if (drawn.type !== 'Text') {
    return views.flatMap(inner =>
      findTexts(inner, { ...inner.box, x: box.x + inner.box.x, y: box.y + inner.box.y }, [...holders, view]),
    );
  }
  const text = textOf(drawn);
  // Half of the first letter is a letter that nobody reads.
  const needs = estimateText({ ...drawn, children: [text.trim().slice(0, 1)] }, Infinity).width / 2;
  return /[\p{L}\p{N}]/u.test(text) ? [{ text, box, needs, holders }] : [];
}

/** What has a ground of its own covers on purpose, and a title begins with blanks where a tag stands. */
function isOn(upper: Shown, lower: Shown) {
  const hasGround = upper.holders.some(holder => holder.style.backgroundColor && !lower.holders.includes(holder));
  if (hasGround || lower.text.startsWith('  ') || upper.text === lower.text) return false;
  const [one, other] = [upper.box, lower.box];
  return (
    Math.min(one.x + one.width, other.x + other.width) - Math.max(one.x, other.x) > 3 &&
    Math.min(one.y + one.height, other.y + other.height) - Math.max(one.y, other.y) > 3
  );
}
