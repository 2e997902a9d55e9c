import { encodeBase64 } from './encoding';

export type PreviewedFile = {
  fileUrl?: string;
  /** Base URL of the web viewer, unless `viewers` contains another one for this host. */
  fileHost?: string;
  /** File extension. Only needed if the URL of the viewer comes from `viewers`. */
  fileType?: string;
};

/**
 * Returns the URL of a web page that displays a file. `viewers` maps host names of `fileHost` to the base URL of a web
 * viewer that replaces it.
 */
export function viewerAddress({ fileUrl, fileHost, fileType }: PreviewedFile, viewers: Record<string, string> = {}) {
  if (!fileUrl || !fileHost) return '';
  // `encodeBase64` keeps only one byte per character, so the URL must be ASCII.
  const plainUrl = fileUrl.replace(/[^\0-\x7f]+/g, encodeURIComponent);
  const query = `?url=${encodeURIComponent(encodeBase64(plainUrl))}`;

  const viewer = viewers[getHostName(fileHost)];
  if (viewer) return `${viewer}/file-preview${query}&officePreviewType=${fileType}`;
  return `${fileHost}/file-preview${query}`;
}

const getHostName = (address: string) => address.replace(/^https?:\/\//, '').split('/')[0];
