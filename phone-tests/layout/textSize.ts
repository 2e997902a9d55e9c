import type { Size } from './computeLayout';
import { flattenStyle, type RenderedNode, type Style } from './views';

type Letter = { text: string; width: number; size: number };

/** Returns the approximate width of a character relative to the font size. */
function getCharacterWidth(letter: string) {
  if (/[\u2e80-\uffef…“”]/.test(letter)) return 1;
  if (/[\s.,:;'|!ijlI()[\]/-]/.test(letter)) return 0.3;
  return /[A-Zmw%@&]/.test(letter) ? 0.7 : 0.55;
}

function getLetters({ props, children }: RenderedNode, outer: Style): Letter[] {
  const style = { ...outer, ...flattenStyle(props.style) };
  const size = Number(style.fontSize ?? 14);
  const shown = props.value || props.placeholder;
  return (shown ? [String(shown)] : (children ?? [])).flatMap(child =>
    typeof child === 'string'
      ? [...child].map(text => ({ text, size, width: size * getCharacterWidth(text) }))
      : getLetters(child, style),
  );
}

/** Estimates the size of a text on a phone. Accurate enough to find texts without space. */
export function estimateTextSize(text: RenderedNode, maxWidth: number): Size {
  const { props } = text;
  const letters = getLetters(text, {});
  const style = flattenStyle(props.style);
  const lineHeight = Number(
    style.lineHeight ?? 1.2 * Math.max(Number(style.fontSize ?? 14), ...letters.map(l => l.size)),
  );
  const lines = [0];
  let word = 0;
  for (const { text: letter, width } of letters) {
    const isWord = /[\w.]/.test(letter);
    const line = lines.length - 1;
    if (letter === '\n') lines.push(0);
    else if (lines[line] + width <= maxWidth) lines[line] += width;
    else if (isWord && word > 0 && word < lines[line]) {
      // Moves the whole word to the next line, unless it fills its line.
      lines[line] -= word;
      lines.push(word + width);
    } else lines.push(width);
    word = isWord ? word + width : 0;
  }
  const isLine = text.type === 'TextInput' && !props.multiline;
  const maxLines = isLine ? 1 : Number(props.numberOfLines || Infinity);
  // Layout positions are rounded to whole points. A text with a fractional width could lose a part and break into
  // another line.
  return {
    width: Math.min(Math.ceil(Math.max(...lines)), maxWidth),
    height: Math.min(lines.length, maxLines) * lineHeight,
  };
}
