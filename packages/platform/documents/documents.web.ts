/*
 * Picks and opens documents in a browser. A picked file is stored under a cache path, and opening
 * goes the other way, from a path to a URL that a link visits.
 */
import { recordNativeCall } from '../browser-phone';
import { cacheDirectory, getFileEntry, getFileUrl, getMimeType } from '../files';
import { writeBlobToFile } from '../files/blobs';
import { chooseFiles } from './chooseFiles';
import type { DocumentsApi } from './types';

/** MIME types that a browser can show in a new tab. Other files are downloaded. */
const shownByBrowser = /^(image|video|audio|text)\/|\/pdf$/;

export const documents: DocumentsApi = {
  async pickDocument(mimeTypes = [], onCopy) {
    const [file] = await chooseFiles({ accept: mimeTypes.join(',') });
    if (!file) return undefined;
    // The directory named after the current time keeps picks of equally named files apart, while
    // the file keeps its own name.
    const path = `${cacheDirectory()}/documents/${Date.now()}/${file.name}`;
    const copying = writeBlobToFile(path, file);
    // Hands over the promise before awaiting it, so the caller can react while the copy is still
    // running.
    onCopy?.(copying);
    await copying;
    return { path, filename: file.name, size: file.size, mime: file.type || undefined };
  },
  getDocumentWebSource: async () => undefined,
  async openDocument(path) {
    recordNativeCall('documents', 'openDocument', path);
    const { filename } = await getFileEntry(path);
    const link = Object.assign(document.createElement('a'), { href: await getFileUrl(path), target: '_blank' });
    // With `download` set, the browser saves the file under this name instead of showing it.
    if (!shownByBrowser.test(getMimeType(filename))) link.download = filename;
    link.click();
  },
};
