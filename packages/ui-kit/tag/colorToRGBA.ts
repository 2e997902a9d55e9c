/**
 * Returns the color with another alpha value. Strings that don't start with "#" or "rgb" are only converted to lower
 * case.
 */
export function colorToRGBA(color: string, alpha = 1): string {
  const text = color.toLowerCase();
  if (text.startsWith('rgba')) {
    const parts = text.split(',');
    return parts.length === 4 ? [...parts.slice(0, 3), `${alpha})`].join(',') : text;
  }
  if (text.startsWith('rgb')) return `${text.replace('rgb', 'rgba').split(')')[0]},${alpha})`;
  if (!/^#([0-9a-f]{3}|[0-9a-f]{6})$/.test(text)) return text;

  const digits = text.length === 4 ? text.slice(1).replace(/./g, '$&$&') : text.slice(1);
  const [red, green, blue] = [0, 2, 4].map(at => Number.parseInt(digits.slice(at, at + 2), 16));
  return `rgba(${red},${green},${blue},${alpha})`;
}
