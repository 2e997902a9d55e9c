/*
 * Checks that the extension keeps its case and that a trailing dot gives null.
 */
import { getFileType } from './formats';

test.each([
  ['合同.v2.PDF', 'PDF'],
  ['合同', '合同'],
  ['合同.', null],
])('getFileType returns for %s: %s', (name, type) => expect(getFileType(name)).toBe(type));
