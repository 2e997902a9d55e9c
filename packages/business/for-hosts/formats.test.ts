/*
 * Checks width conversion in both directions and date formatting, including the text for an
 * invalid date.
 */
import { dateFormat, dateFormatAll, ToCDB, ToDBC } from './formats';

test('converts between full-width and half-width characters and keeps all others', () => {
  expect(ToCDB('ＨＴ－２０２４　合同～')).toBe('HT-2024 合同~');
  expect(ToDBC('HT-2024 合同~')).toBe('ＨＴ－２０２４　合同～');
  // These characters lie just outside the converted ranges, so a range widened by one would fail
  // here.
  expect(ToCDB('\uff00\uff5f')).toBe('\uff00\uff5f');
  expect(ToDBC('\n\x7f中')).toBe('\n\x7f中');
});

test('formats dates in the phone’s time zone', () => {
  expect(dateFormat(new Date(2024, 0, 1))).toBe('2024-01-01');
  expect(dateFormatAll(new Date(2024, 0, 1, 9, 5, 7))).toBe('2024-01-01 09:05:07');
  expect(dateFormat('待定')).toBe('NaN-NaN-NaN');
});
