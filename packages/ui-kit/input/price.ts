export type PriceFormat = { delimiter: string; delimiterDigit: number };

/** Formats an amount while the user types it. It processes the digits as a string, so that long amounts stay exact. */
export function formatPriceInput(typed: string, { delimiter, delimiterDigit }: PriceFormat) {
  const text = formatText(typed, delimiter, delimiterDigit);
  const plain = delimiter ? text.replaceAll(delimiter, '') : text;
  return { text, number: Number.parseFloat(plain) || 0 };
}

/**
 * Returns the typed text. If the user has just deleted a delimiter, the digit before the delimiter is removed too.
 * Otherwise, formatting would restore the delimiter immediately.
 */
export function deleteDigitBeforeDelimiter(delimiter: string, shown: string, typed: string) {
  let at = 0;
  while (at < typed.length && typed[at] === shown[at]) at++;
  const isDeleted = delimiter !== '' && shown[at] === delimiter && shown.slice(at + 1) === typed.slice(at);
  return isDeleted ? typed.slice(0, at - 1) + typed.slice(at) : typed;
}

function formatText(typed: string, delimiter: string, delimiterDigit: number) {
  if (!typed) return '';

  const [whole, rest = ''] = typed.split('.');
  const fraction = rest.match(/^\d+/)?.[0] ?? '';
  if (typed.endsWith('.')) return `${whole}.${fraction}`;

  const shownWhole = delimiter ? groupDigits(whole, delimiter, delimiterDigit) : whole;
  return fraction ? `${shownWhole}.${fraction}` : shownWhole;
}

function groupDigits(text: string, delimiter: string, size: number) {
  const digits = text.replace(/\D/g, '').replace(/^0+(?=\d)/, '') || '0';
  return digits.replace(new RegExp(`\\B(?=(?:\\d{${size}})+$)`, 'g'), () => delimiter);
}
