import type { Size } from './layOut';
import { type Drawn, flatten, type Style } from './views';

type Letter = { text: string; width: number; size: number };

/** Widths of letters as parts of their size, near those of phones' own fonts. */
function widthOf(letter: string) {
  if (/[\u2e80-\uffef…“”]/.test(letter)) return 1;
  if (/[\s.,:;'|!ijlI()[\]/-]/.test(letter)) return 0.3;
  return /[A-Zmw%@&]/.test(letter) ? 0.7 : 0.55;
}

function lettersOf({ props, children }: Drawn, outer: Style): Letter[] {
  const style = { ...outer, ...flatten(props.style) };
  const size = Number(style.fontSize ?? 14);
  const shown = props.value || props.placeholder;
  return (shown ? [String(shown)] : (children ?? [])).flatMap(child =>
    typeof child === 'string'
      ? [...child].map(text => ({ text, size, width: size * widthOf(text) }))
      : lettersOf(child, style),
  );
}

/** Estimates the size of a text as a phone draws it in this much room: near enough to tell whether it has any. */
export function estimateText(text: Drawn, room: number): Size {
  const { props } = text;
  const letters = lettersOf(text, {});
  const style = flatten(props.style);
  const lineHeight = Number(
    style.lineHeight ?? 1.2 * Math.max(Number(style.fontSize ?? 14), ...letters.map(l => l.size)),
  );
  const lines = [0];
  let word = 0;
  for (const { text: letter, width } of letters) {
    const isWord = /[\w.]/.test(letter);
    const line = lines.length - 1;
    if (letter === '\n') lines.push(0);
    else if (lines[line] + width <= room) lines[line] += width;
    else if (isWord && word > 0 && word < lines[line]) {
      // A word goes to the next line as a whole, when it isn't all that its line holds.
      lines[line] -= word;
      lines.push(word + width);
    } else lines.push(width);
    word = isWord ? word + width : 0;
  }
  const isLine = text.type === 'TextInput' && !props.multiline;
  const most = isLine ? 1 : Number(props.numberOfLines || Infinity);
  // Places are whole points, and a text that lost a part of one would need a further line.
  return { width: Math.min(Math.ceil(Math.max(...lines)), room), height: Math.min(lines.length, most) * lineHeight };
}
