import { ParamTypeEnum } from '../service/codes';
import { calcRuleSocreRange } from './score';

const { _integer, _float, _percentage, _text } = ParamTypeEnum;

const stripLeadingZeros = (text: string) => text.replace(/^0+(?=\d)/, '');

const toWholeNumber = (text: string) => stripLeadingZeros(text.replace(/\D/g, ''));

/**
 * Extracts a number with up to two decimals. Skips invalid characters, except `^`, `\` and `?`, which end the number.
 */
const toDecimalNumber = (text: string) =>
  stripLeadingZeros(text.replace(/[^\d.^\\?]/g, ''))
    .replace(/^\./, '0.')
    .match(/^\d+(\.\d{0,2})?/)?.[0] ?? '';

const limitTo = (text: string, limit: number) => (Number(text) <= limit ? text : undefined);

const keepSign = (text: string | undefined, typed: string) =>
  typed.startsWith('-') && text !== undefined ? `-${text}` : text;

/**
 * Corrects the text that the user types into an attribute's field. Returns undefined or an empty string if the text is
 * invalid.
 */
export function verificationValue(text: string, attrType: number) {
  switch (attrType) {
    case _integer:
      return keepSign(limitTo(toWholeNumber(text), 9_999_999), text);
    case _float:
      return keepSign(limitTo(toDecimalNumber(text), 9_999_999.99), text);
    case _percentage:
      return limitTo(toWholeNumber(text), 100);
    case _text:
      return text;
  }
}

/**
 * Corrects a score that the user types, for a range such as "60至100" (60 to 100). Returns undefined if the score is out
 * of range. A score that is only too close to 0 is accepted while it is short, because the user may still be typing.
 */
export function correctScoreInputForRange(text: string, range: string | number) {
  const { min, max } = calcRuleSocreRange(range);
  const cleaned = toDecimalNumber(text);
  const isNegative = text.startsWith('-') && min < 0;
  const typed = isNegative ? `-${cleaned}` : cleaned;
  const score = Number(typed);
  const extremeScore = Number(typed.includes('.') ? typed.padEnd(typed.indexOf('.') + 3, '9') : `${typed}.99`);
  const hasAllDigits = typed.length === String(isNegative ? min : max).length;
  const isOutOfRange = isNegative
    ? score < min || (hasAllDigits && extremeScore > max)
    : score > max || (hasAllDigits && extremeScore < min);
  return isOutOfRange ? undefined : typed;
}
