/**
 * What a score field holds after an edit: at most two decimals, and the text before it when the new one is no number.
 * Above the full mark it is nothing.
 */
export function typedScore(text: string, before: string, fullMark: number) {
  if (!/^\d*\.?\d*$/.test(text)) return before;
  if (Number(text) > fullMark) return undefined;
  return text.replace(/(\.\d\d)\d+$/, '$1');
}

/** A field that is empty, or has only a point yet, counts as 0. */
export const scoreOf = (text: string) => Number(text) || 0;

/** Sums such as 0.1 + 0.2 come with many digits. */
export const totalText = (total: number) => (/\.\d\d/.test(String(total)) ? total.toFixed(2) : String(total));
