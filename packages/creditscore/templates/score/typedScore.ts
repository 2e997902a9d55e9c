/**
 * Cuts off a typed score after two decimals. Returns the previous text if the new text isn't a number, and undefined if
 * the score is above the maximum.
 */
export function correctScoreInput(text: string, before: string, maxScore: number) {
  if (!/^\d*\.?\d*$/.test(text)) return before;
  if (Number(text) > maxScore) return undefined;
  return text.replace(/(\.\d\d)\d+$/, '$1');
}

/** Parses the text of a score field. An empty field and a single decimal point count as 0. */
export const parseScoreInput = (text: string) => Number(text) || 0;

/** Formats a total score with at most two decimals. Sums such as 0.1 + 0.2 would otherwise have many digits. */
export const formatTotalScore = (total: number) => (/\.\d\d/.test(String(total)) ? total.toFixed(2) : String(total));
