/*
 * Checks how file names map to kinds and icons, and which names count as images or videos.
 */
import { getFileImage, getFileKind, isImage, isVideo } from './fileKind';

// "pdf" has no dot and so no extension. "constructor" is a property that plain objects inherit, so
// it gives "document" only if the lookup is limited to own keys.
test.each([
  ['招标文件.PDF', 'pdf', 'ic_pdf'],
  ['报价.v2.xlsx', 'sheet', 'ic_xls'],
  ['现场.gif', 'gif', 'ic_jpg'],
  ['图纸.rar', 'archive', 'ic_rar'],
  ['pdf', 'document', 'ic_doc'],
  ['说明.constructor', 'document', 'ic_doc'],
  [undefined, 'document', 'ic_doc'],
])('%s has the file kind %s', (name, kind, image) => {
  expect(getFileKind(name)).toBe(kind);
  expect(getFileImage(name)).toBe(image);
});

test('isImage accepts a bare extension, isVideo requires a dot', () => {
  expect([isImage('a.jpeg'), isImage('png'), isImage('a.PNG'), isImage('a.pdf')]).toEqual([true, true, false, false]);
  expect([isVideo('a.mp4'), isVideo('mp4')]).toEqual([true, false]);
});
