/** Difference between the character codes of a full-width character and its ASCII equivalent. */
const DISTANCE = 0xfee0;

/** Converts full-width letters, digits, punctuation and spaces to half-width ones. */
export const ToCDB = (text: string) =>
  text.replace(/[\uff01-\uff5e]/g, shiftCharacter(-DISTANCE)).replaceAll('\u3000', ' ');

/** Converts half-width characters to full-width ones. */
export const ToDBC = (text: string) => text.replace(/[!-~]/g, shiftCharacter(DISTANCE)).replaceAll(' ', '\u3000');

const shiftCharacter = (distance: number) => (character: string) =>
  String.fromCharCode(character.charCodeAt(0) + distance);

type DateValue = Date | string | number;

/** Formats a date as "2024-01-31" in the phone's time zone. Returns "NaN-NaN-NaN" for an invalid date. */
export function dateFormat(value: DateValue) {
  const date = new Date(value);
  return [date.getFullYear(), date.getMonth() + 1, date.getDate()].map(twoDigits).join('-');
}

export function dateFormatAll(value: DateValue) {
  const date = new Date(value);
  const time = [date.getHours(), date.getMinutes(), date.getSeconds()].map(twoDigits).join(':');
  return `${dateFormat(date)} ${time}`;
}

const twoDigits = (number: number) => String(number).padStart(2, '0');
