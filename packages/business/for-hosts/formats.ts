/** Between a full-width character and its ASCII form. */
const DISTANCE = 0xfee0;

/** Full-width letters, digits, signs and spaces as half-width ones. */
export const ToCDB = (text: string) => text.replace(/[\uff01-\uff5e]/g, shiftedBy(-DISTANCE)).replaceAll('\u3000', ' ');

/** The inverse of `ToCDB`. */
export const ToDBC = (text: string) => text.replace(/[!-~]/g, shiftedBy(DISTANCE)).replaceAll(' ', '\u3000');

const shiftedBy = (distance: number) => (character: string) => String.fromCharCode(character.charCodeAt(0) + distance);

type Moment = Date | string | number;

/** The day in the phone's time zone; unlike the patterns of `date`, it writes what is no date with "NaN". */
export function dateFormat(value: Moment) {
  const date = new Date(value);
  return [date.getFullYear(), date.getMonth() + 1, date.getDate()].map(twoDigits).join('-');
}

export function dateFormatAll(value: Moment) {
  const date = new Date(value);
  const time = [date.getHours(), date.getMinutes(), date.getSeconds()].map(twoDigits).join(':');
  return `${dateFormat(date)} ${time}`;
}

const twoDigits = (number: number) => String(number).padStart(2, '0');
