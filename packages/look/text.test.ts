/*
 * Checks that a rare character made of two UTF-16 code units counts as one.
 */
import { ellipseText } from './text';

test.each([
  ['钢材水泥', '钢材水...'],
  ['王𬭚远', '王𬭚远'],
  ['钢材𬭚合金', '钢材𬭚...'],
])('shortens %s to three characters: %s', (text, short) => expect(ellipseText(text, 3)).toBe(short));
