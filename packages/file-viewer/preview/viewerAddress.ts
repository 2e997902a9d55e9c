import { encodeBase64 } from './encoding';

export type PreviewedFile = {
  fileUrl?: string;
  /** Base address of the file viewer, or of a file host that has a viewer beside it. */
  fileHost?: string;
  /** The file's ending, which such a viewer wants to be told. */
  fileType?: string;
};

/** The page that shows a file. `viewers` gives the file viewer of each file host that has one. */
export function viewerAddress({ fileUrl, fileHost, fileType }: PreviewedFile, viewers: Record<string, string> = {}) {
  if (!fileUrl || !fileHost) return '';
  // The encoding keeps one byte of each character.
  const plainUrl = fileUrl.replace(/[^\0-\x7f]+/g, encodeURIComponent);
  const query = `?url=${encodeURIComponent(encodeBase64(plainUrl))}`;

  const viewer = viewers[hostOf(fileHost)];
  if (viewer) return `${viewer}/file-preview${query}&officePreviewType=${fileType}`;
  return `${fileHost}/file-preview${query}`;
}

const hostOf = (address: string) => address.replace(/^https?:\/\//, '').split('/')[0];
