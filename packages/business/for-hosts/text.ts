export const checkEmail = (text: string) => /^.+@.+$/.test(text);

/** Whether a text holds a digit anywhere. */
export const isNumber = (text: string) => /\d/.test(text);

export function isJSON(text?: string) {
  try {
    const value = JSON.parse(text ?? '');
    return typeof value === 'object' && value !== null;
  } catch {
    return false;
  }
}

/** The digits of a text, at most ten thousand million. */
export function limitNumber(text: string) {
  return Number(text) >= 1e10 ? '10000000000' : text.replace(/\D/g, '');
}

/** At most three of the areas named in a text, which are separated by commas. */
export function filterAreaName(text?: string) {
  if (!text) return undefined;
  const names = text.split(',');
  return names.length > 3 ? `${names.slice(0, 3).join(',')}...` : text;
}

export const getBidId = ({ dataSource, tenderId }: { dataSource: string | number; tenderId: string | number }) =>
  `${dataSource}${tenderId}`;

/** Services write a missing text in several ways. */
export const isNullStr = (text?: string | null) => !text || ['undefined', 'null', 'NULL'].includes(text);
