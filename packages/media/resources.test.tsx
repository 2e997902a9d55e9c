/*
 * Checks how useResourceUrl turns server URLs into relative paths and builds upload URLs, with the
 * hook run inside an application context that holds nothing but three server addresses.
 */
import { ApplicationContext, type ApplicationValue } from '@pelloq/application';
import { renderHook } from '@testing-library/react';
import { useResourceUrl } from './resources';

const config = {
  fileUrl: 'https://f.example/files',
  imageUrl: 'https://i.example',
  uploadFileUrl: 'https://u.example',
};

function resource() {
  const value = { config } as unknown as ApplicationValue;
  const wrapper = (props: object) => <ApplicationContext value={value} {...props} />;
  return renderHook(useResourceUrl, { wrapper }).result.current;
}

// The first two rows lose the server and the slash after it; for the file server, its `/files`
// part goes too. The unknown server in the third row loses only its query.
test.each([
  ['https://i.example/site/1.jpg?oss=yes&v=0', 'site/1.jpg'],
  ['https://f.example/files/a/b.pdf', 'a/b.pdf'],
  ['https://other.example/a.pdf?token=1', 'https://other.example/a.pdf'],
  ['a/b.pdf', 'a/b.pdf'],
  ['', ''],
])('resolveRelationUrl converts %s to %s', (url, path) => expect(resource().resolveRelationUrl(url)).toBe(path));

test.each([
  ['photo', '?appName=quessa'],
  ['video', '?action=uploadvideo&appName=quessa'],
  ['pdf', '?&appName=quessa'],
] as const)('resolveUploadUrl returns for the type %s a URL ending in %s', (type, query) =>
  expect(resource().resolveUploadUrl(type)).toBe(`https://u.example/UploadHandler.ashx${query}`),
);
