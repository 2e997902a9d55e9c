import { ParamTypeEnum } from '../service/codes';
import { calcRuleSocreRange } from './score';

const { _integer, _float, _percentage, _text } = ParamTypeEnum;

const withoutLeadingZeros = (text: string) => text.replace(/^0+(?=\d)/, '');

const wholeNumber = (text: string) => withoutLeadingZeros(text.replace(/\D/g, ''));

/** What else may stand in a number only ends it. */
const decimalNumber = (text: string) =>
  withoutLeadingZeros(text.replace(/[^\d.^\\?]/g, ''))
    .replace(/^\./, '0.')
    .match(/^\d+(\.\d{0,2})?/)?.[0] ?? '';

const within = (text: string, limit: number) => (Number(text) <= limit ? text : undefined);

const signed = (text: string | undefined, typed: string) =>
  typed.startsWith('-') && text !== undefined ? `-${text}` : text;

/** What becomes of a text typed into an attribute's field. Nothing or an empty text means that it is refused. */
export function verificationValue(text: string, attrType: number) {
  switch (attrType) {
    case _integer:
      return signed(within(wholeNumber(text), 9_999_999), text);
    case _float:
      return signed(within(decimalNumber(text), 9_999_999.99), text);
    case _percentage:
      return within(wholeNumber(text), 100);
    case _text:
      return text;
  }
}

/**
 * The same for a score within bounds such as "60至100". The beginning of a number passes, though it is still too small:
 * it is judged once it is as long as the bound, and then by what its decimals can still make of it.
 */
export function verificationRange(text: string, range: string | number) {
  const { min, max } = calcRuleSocreRange(range);
  const cleaned = decimalNumber(text);
  const isNegative = text.startsWith('-') && min < 0;
  const typed = isNegative ? `-${cleaned}` : cleaned;
  const score = Number(typed);
  const furthest = Number(typed.includes('.') ? typed.padEnd(typed.indexOf('.') + 3, '9') : `${typed}.99`);
  const isLong = typed.length === String(isNegative ? min : max).length;
  const isRefused = isNegative ? score < min || (isLong && furthest > max) : score > max || (isLong && furthest < min);
  return isRefused ? undefined : typed;
}
