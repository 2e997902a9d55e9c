export type PriceFormat = { delimiter: string; delimiterDigit: number };

/** Formats an amount while it is typed. It works on the digits as text, so that long amounts stay exact. */
export function formatPrice(typed: string, { delimiter, delimiterDigit }: PriceFormat) {
  const text = formatText(typed, delimiter, delimiterDigit);
  const plain = delimiter ? text.replaceAll(delimiter, '') : text;
  return { text, number: Number.parseFloat(plain) || 0 };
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
