/*
 * Runs pickFile against a mocked document picker that resolves with whatever file the current case
 * has stored. One table varies the filename and the wanted types, the other the size and the
 * limit.
 */
import type { PickedDocument } from '@pelloq/platform/documents';
import type { GalleryFileType } from '../picked-file';
import { pickFile } from './pickFile';

/**
 * Read when pickDocument is called, not when the mock is set up, so each case must assign it
 * before calling pickFile. The `mock` prefix lets the hoisted jest.mock factory refer to it.
 */
let mockChosen: PickedDocument;
jest.mock('@pelloq/platform/documents', () => ({ pickDocument: async () => mockChosen }));

test.each<[string, GalleryFileType[] | undefined, boolean]>([
  ['setup.exe', ['doc', 'pdf'], false],
  ['photos.zip', ['doc', 'pdf'], false],
  ['photos.rar', ['zip'], true],
  ['site.heic', ['pdf'], true],
  ['plan.dwg', undefined, true],
])('pickFile accepts %s for the types %j and photos: %s', async (filename, types, isAccepted) => {
  mockChosen = { path: `file:///cache/${filename}`, filename, size: 1 };
  const picked = pickFile(types, 'photo');
  await (isAccepted ? expect(picked).resolves.toMatchObject({ filename }) : expect(picked).rejects.toThrow('不支持'));
});

const MB = 1024 * 1024;

// The limit itself is still allowed: 5 MB is exactly 5120 KB and passes, while one byte more
// fails. A limit of 1500 KB appears as 1.0M in the message, and without a limit the default of
// 102400 KB rejects 101 MB.
test.each([
  { size: 5 * MB, maxSize: 5120, outcome: 'pdf' },
  { size: 5 * MB + 1, maxSize: 5120, outcome: '文件大于5.0M' },
  { size: 2 * MB, maxSize: 1500, outcome: '文件大于1.0M' },
  { size: 101 * MB, maxSize: undefined, outcome: '文件大于100.0M' },
])('pickFile limits $size bytes to $maxSize KB: $outcome', async ({ size, maxSize, outcome }) => {
  // The bare percent sign isn't a valid URL escape and the extension is in upper case; the
  // accepted case must still resolve with the type pdf.
  mockChosen = { path: 'file:///cache/50%.PDF', filename: '50%.PDF', size };
  const result = await pickFile(undefined, undefined, maxSize).then(
    ({ type }) => type,
    error => error.message,
  );
  expect(result).toBe(outcome);
});
