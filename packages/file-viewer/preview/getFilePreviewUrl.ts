import { encodeBase64 } from './encoding';

export type PreviewedFile = {
  fileUrl?: string;
  /** Base URL of the service that displays the file as a web page. */
  fileHost?: string;
  /** File extension, such as "pdf". Only the preview pages in `viewers` need it. */
  fileType?: string;
};

/**
 * Returns the URL of a web page that displays a file. `viewers` can contain another base URL to use instead of
 * `fileHost`, by the host name of `fileHost`.
 */
export function getFilePreviewUrl(
  { fileUrl, fileHost, fileType }: PreviewedFile,
  viewers: Record<string, string> = {},
) {
  if (!fileUrl || !fileHost) return '';
  // `encodeBase64` keeps only one byte per character, so the URL must be ASCII.
  const plainUrl = fileUrl.replace(/[^\0-\x7f]+/g, encodeURIComponent);
  const query = `?url=${encodeURIComponent(encodeBase64(plainUrl))}`;

  const viewer = viewers[getHostName(fileHost)];
  if (viewer) return `${viewer}/file-preview${query}&officePreviewType=${fileType}`;
  return `${fileHost}/file-preview${query}`;
}

const getHostName = (address: string) => address.replace(/^https?:\/\//, '').split('/')[0];
