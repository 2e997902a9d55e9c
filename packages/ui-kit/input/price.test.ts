/*
 * Checks the two steps of price input separately: formatting the typed text, and interpreting the
 * deletion of a delimiter.
 */
import { deleteDigitBeforeDelimiter, formatPriceInput } from './price';

const defaultFormat = { delimiter: ',', delimiterDigit: 3 };

// A trailing point survives, so that decimals can follow. In the last row the text keeps all 20
// digits, while the number is rounded to double precision.
test.each([
  ['', '', 0],
  ['123', '123', 123],
  ['1234', '1,234', 1234],
  ['1,2345', '12,345', 12345],
  ['1,234.', '1,234.', 1234],
  ['1,234.05', '1,234.05', 1234.05],
  ['.5', '0.5', 0.5],
  ['.', '.', 0],
  ['1.2.3', '1.2', 1.2],
  ['1.5.', '1.5', 1.5],
  ['12x3', '123', 123],
  ['007', '7', 7],
  ['12345678901234567890', '12,345,678,901,234,567,890', 1.2345678901234567e19],
])('formats %p as %p', (typed, text, number) => {
  expect(formatPriceInput(typed, defaultFormat)).toEqual({ text, number });
});

// In the first row just the comma is missing, so the 1 before it goes too. Otherwise formatting
// would turn '1234' back into '1,234'.
test.each([
  ['1,234', '1234', '234'],
  ['1,234,567', '1,234567', '1,23567'],
  ['1,234', '1,23', '1,23'],
  ['1,234', '1,2345', '1,2345'],
  ['', '1', '1'],
])('interprets a change from %s to %s as %s', (shown, typed, corrected) => {
  expect(deleteDigitBeforeDelimiter(',', shown, typed)).toBe(corrected);
});

test('supports another group size and disabled grouping', () => {
  expect(formatPriceInput('123456', { delimiter: ' ', delimiterDigit: 4 })).toEqual({
    text: '12 3456',
    number: 123456,
  });
  expect(formatPriceInput('123456.7', { delimiter: '', delimiterDigit: 3 })).toEqual({
    text: '123456.7',
    number: 123456.7,
  });
});
