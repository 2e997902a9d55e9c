/*
 * Checks that addresses become stored paths and that paths become addresses again, using three
 * example hosts.
 */
import { createAddresses } from './addresses';

/**
 * The image base includes a folder, so the tests also show that `/pics` is removed along with the
 * host.
 */
const { resolveFullUrl, resolveImageUrl, resolveRelationUrl } = createAddresses({
  imageUrl: 'https://img.example/pics',
  fileUrl: 'https://files.example',
  uploadFileUrl: 'https://up.example',
});

test('a file keeps its path through upload, storage and showing', () => {
  expect(resolveRelationUrl('https://img.example/pics/a/1.jpg?oss=yes&v=0')).toBe('a/1.jpg');
  expect(resolveRelationUrl('https://files.example/b/2.pdf')).toBe('b/2.pdf');
  expect(resolveRelationUrl('b/2.pdf')).toBe('b/2.pdf');
  expect(resolveFullUrl('b/2.pdf')).toBe('https://files.example/b/2.pdf');
  expect(resolveImageUrl('a/1.jpg')).toBe('https://img.example/pics/a/1.jpg?oss=yes&v=0&format=p360');
  // An address on another host is kept instead of getting the file host in front.
  expect(resolveFullUrl('https://elsewhere.example/3.pdf')).toBe('https://elsewhere.example/3.pdf');
  expect(resolveFullUrl()).toBe('');
});
