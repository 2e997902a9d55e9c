import type { Box, PlacedView } from './computeLayout';
import { estimateTextSize } from './textSize';
import { getText } from './views';

/** A text with its position on the screen. `ancestors` are its parent views, the outermost first. */
type VisibleText = { text: string; box: Box; minWidth: number; ancestors: PlacedView[] };

/** Finds texts that are too narrow to read, and texts that overlap. */
export function findUnreadableTexts(roots: PlacedView[]): string[] {
  const texts = roots.map(root => findTexts(root, root.box, []));
  return texts.flatMap(shown => [
    ...shown.filter(({ box, minWidth }) => box.width < minWidth).map(({ text }) => `"${text}" is too narrow to read`),
    ...shown.flatMap((upper, index) =>
      shown
        .slice(0, index)
        .filter(lower => overlaps(upper, lower))
        .map(lower => `"${upper.text}" overlaps "${lower.text}"`),
    ),
  ]);
}

function findTexts(view: PlacedView, box: Box, ancestors: PlacedView[]): VisibleText[] {
  const { rendered, style, views } = view;
  if (style.display === 'none') return [];
  if (rendered.type !== 'Text') {
    return views.flatMap(inner =>
      findTexts(inner, { ...inner.box, x: box.x + inner.box.x, y: box.y + inner.box.y }, [...ancestors, view]),
    );
  }
  const text = getText(rendered);
  // Half the width of the first character.
  const minWidth = estimateTextSize({ ...rendered, children: [text.trim().slice(0, 1)] }, Infinity).width / 2;
  return /[\p{L}\p{N}]/u.test(text) ? [{ text, box, minWidth, ancestors }] : [];
}

/**
 * Ignores texts with a background, which cover others on purpose, and titles that begin with spaces, which leave space
 * for a tag.
 */
function overlaps(upper: VisibleText, lower: VisibleText) {
  const hasBackground = upper.ancestors.some(
    ancestor => ancestor.style.backgroundColor && !lower.ancestors.includes(ancestor),
  );
  if (hasBackground || lower.text.startsWith('  ') || upper.text === lower.text) return false;
  const [one, other] = [upper.box, lower.box];
  return (
    Math.min(one.x + one.width, other.x + other.width) - Math.max(one.x, other.x) > 3 &&
    Math.min(one.y + one.height, other.y + other.height) - Math.max(one.y, other.y) > 3
  );
}
