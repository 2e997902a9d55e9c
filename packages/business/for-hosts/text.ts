export const checkEmail = (text: string) => /^.+@.+$/.test(text);

/** Checks whether a string contains a digit. */
export const isNumber = (text: string) => /\d/.test(text);

export function isJSON(text?: string) {
  try {
    const value = JSON.parse(text ?? '');
    return typeof value === 'object' && value !== null;
  } catch {
    return false;
  }
}

/** Removes everything except digits from a string, and limits the number to 10,000,000,000. */
export function limitNumber(text: string) {
  return Number(text) >= 1e10 ? '10000000000' : text.replace(/\D/g, '');
}

/** Shortens a comma-separated list of areas to the first three. */
export function filterAreaName(text?: string) {
  if (!text) return undefined;
  const names = text.split(',');
  return names.length > 3 ? `${names.slice(0, 3).join(',')}...` : text;
}

export const getBidId = ({ dataSource, tenderId }: { dataSource: string | number; tenderId: string | number }) =>
  `${dataSource}${tenderId}`;

/** Checks for a missing value, which services also send as the strings "undefined" and "null". */
export const isNullStr = (text?: string | null) => !text || ['undefined', 'null', 'NULL'].includes(text);
