/*
 * Checks which base URL `getFilePreviewUrl` picks and how it encodes the file's address.
 */
import { getFilePreviewUrl } from './getFilePreviewUrl';

/**
 * Keys are bare host names, so a `fileHost` matches with or without its scheme.
 */
const viewers = {
  'files-qa.example.com': 'https://viewer-qa.example.com',
  'files-stg.example.com': 'https://viewer.example.com',
};
const fileUrl = 'https://files.example.com/招标 文件.pdf?a=1';
/**
 * Only the non-ASCII runs are percent-encoded before Base64; the space stays as it is.
 */
const encoded = encodeURIComponent(btoa('https://files.example.com/%E6%8B%9B%E6%A0%87 %E6%96%87%E4%BB%B6.pdf?a=1'));

test.each([
  ['https://viewer.example.com', `https://viewer.example.com/file-preview?url=${encoded}`],
  ['https://files-qa.example.com', `https://viewer-qa.example.com/file-preview?url=${encoded}&officePreviewType=pdf`],
  ['files-stg.example.com', `https://viewer.example.com/file-preview?url=${encoded}&officePreviewType=pdf`],
  [undefined, ''],
])('returns the preview URL for the file host %s', (fileHost, address) => {
  expect(getFilePreviewUrl({ fileUrl, fileHost, fileType: 'pdf' }, viewers)).toBe(address);
});
