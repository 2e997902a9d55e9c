/** Checks whether a string starts like a URL. Doesn't validate the rest. */
export const IsURL = (text: string) => /^(?:https?|ftp|rtsp|mms)?:\/\//.test(text);

export const meaningfulText = <Value>(text: Value) =>
  text === null || text === undefined || text === '' ? '--' : text;

/** Splits a string into characters. Keeps rare Chinese characters whole, which consist of two UTF-16 code units. */
export const splitCharacters = (text = '') => [...text];

/** Shortens a string to `length` characters and appends "...". */
export function ellipseText(text: string, length: number) {
  const characters = splitCharacters(text);
  return characters.length > length ? `${characters.slice(0, length).join('')}...` : text;
}
