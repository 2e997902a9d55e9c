/*
 * Checks that names come out without separators, leading dots or broken characters, and within 240
 * bytes.
 */
import { sanitizeFileName } from './sanitizeFileName';

// "招" takes 3 bytes: 78 of them plus ".docx" make 239, and one more would make 242. The emoji
// needs 4 bytes and is dropped whole. "%25" is decoded once, then its "%" is removed.
test.each([
  ['招标文件 v1.2.pdf', '招标文件 v1.2.pdf'],
  ['../../settings.json', 'settings.json'],
  ['..%2F..%2Fsettings.json', 'settings.json'],
  ['%252e%252e%252fa.pdf', '2e2e2fa.pdf'],
  ['a\\..\\b.pdf', 'a.b.pdf'],
  ['..', 'file'],
  ['报价\ud83d.pdf', '报价.pdf'],
  [`${'招'.repeat(90)}.v2.docx`, `${'招'.repeat(78)}.docx`],
  [`${'招'.repeat(78)}.docx`, `${'招'.repeat(78)}.docx`],
  [`${'a'.repeat(239)}😀`, 'a'.repeat(239)],
])('converts the filename %s to %s', (name, stored) => expect(sanitizeFileName(name)).toBe(stored));

// The loop encodes the whole stem again for every character it drops, so its cost would explode
// without the first cut to 240 characters.
test('shortens a very long name without blocking the app', () => {
  const start = performance.now();
  expect(sanitizeFileName(`${'招'.repeat(20_000)}.docx`)).toBe(`${'招'.repeat(78)}.docx`);
  expect(performance.now() - start).toBeLessThan(500);
});
