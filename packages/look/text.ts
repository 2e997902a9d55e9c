/** Whether a text starts as an address does; nothing else of it is looked at. */
export const IsURL = (text: string) => /^(?:https?|ftp|rtsp|mms)?:\/\//.test(text);

export const meaningfulText = <Value>(text: Value) =>
  text === null || text === undefined || text === '' ? '--' : text;
