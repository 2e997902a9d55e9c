/*
 * Pins down how text is corrected while the user is still typing, first by attribute type and then
 * by score range. Unfinished input has to pass, so a lone "-" is kept, while undefined stands for
 * text that is rejected.
 */
import { ParamTypeEnum } from '../service/codes';
import { correctScoreInputForRange, verificationValue } from './correctInput';

const { _integer, _float, _percentage, _text } = ParamTypeEnum;

test.each([
  [_integer, '12a', '12'],
  [_integer, '-007', '-7'],
  [_integer, '-', '-'],
  [_integer, '-9999999', '-9999999'],
  [_integer, '10000000', undefined],
  [_float, '1.239', '1.23'],
  [_float, '.5', '0.5'],
  [_float, '1..2', '1.'],
  [_percentage, '-5', '5'],
  [_percentage, '101', undefined],
  [_text, ' 1a ', ' 1a '],
])('corrects input for attribute type %i from "%s" to %s', (type, typed, corrected) => {
  expect(verificationValue(typed, type)).toBe(corrected);
});

// Too small a score is rejected only once it is as long as the bound. In "100至60", "59" passes
// because "100" has three digits, but in "60至84" it fails, since even 59.99 stays below 60.
test.each([
  ['100至60', '59', '59'],
  ['100至60', '101', undefined],
  ['100至60', '059.999', '59.99'],
  ['100至60', '-70', '70'],
  ['-5至-30', '-3', '-3'],
  ['-5至-30', '-31', undefined],
  ['-5至-30', '3', undefined],
  ['60至84', '59', undefined],
  ['1.5至5', '1', '1'],
  ['1.5至5', '0', undefined],
  ['1.5至4.5', '1.4', undefined],
  ['-5至-1.5', '-1', '-1'],
])('corrects a score in the range %s from "%s" to %s', (range, typed, corrected) => {
  expect(correctScoreInputForRange(typed, range)).toBe(corrected);
});
