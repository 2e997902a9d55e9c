/** Whether a text starts as an address does; nothing else of it is looked at. */
export const IsURL = (text: string) => /^(?:https?|ftp|rtsp|mms)?:\/\//.test(text);

export const meaningfulText = <Value>(text: Value) =>
  text === null || text === undefined || text === '' ? '--' : text;

/** What a text is written with. A rare Chinese sign is two characters long, which `slice` would cut in half. */
export const signsOf = (text = '') => [...text];

/** The first signs of a text, with dots for the others. */
export function ellipseText(text: string, length: number) {
  const signs = signsOf(text);
  return signs.length > length ? `${signs.slice(0, length).join('')}...` : text;
}
