import { recordCall } from '../browser-phone';
import { cacheDirectory, getEntry, mimeTypeOf, toLoadable } from '../files';
import { writeBlob } from '../files/blobs';
import { chooseFiles } from './chooseFiles';
import type { Documents } from './types';

/** MIME types that a browser can show in a new tab. Other files are downloaded. */
const shownByBrowser = /^(image|video|audio|text)\/|\/pdf$/;

export const documents: Documents = {
  async pickDocument(mimeTypes = [], onCopy) {
    const [file] = await chooseFiles({ accept: mimeTypes.join(',') });
    if (!file) return undefined;
    const path = `${cacheDirectory()}/documents/${Date.now()}/${file.name}`;
    const copying = writeBlob(path, file);
    onCopy?.(copying);
    await copying;
    return { path, filename: file.name, size: file.size, mime: file.type || undefined };
  },
  documentPage: async () => undefined,
  async openDocument(path) {
    recordCall('documents', 'openDocument', path);
    const { filename } = await getEntry(path);
    const link = Object.assign(document.createElement('a'), { href: await toLoadable(path), target: '_blank' });
    if (!shownByBrowser.test(mimeTypeOf(filename))) link.download = filename;
    link.click();
  },
};
