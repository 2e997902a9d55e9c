import { type DocumentPickerAsset, getDocumentAsync } from 'expo-document-picker';
import { File } from 'expo-file-system';
import { copyAsync } from 'expo-file-system/legacy';
import { startActivityAsync } from 'expo-intent-launcher';
import { shareAsync } from 'expo-sharing';
import { Platform } from 'react-native';
import { cacheDirectory, copyFile, getFileEntry, getFileUrl, getMimeType, unknownMimeType } from '../files';
import { getDocumentWebSource } from './getDocumentWebSource';
import type { DocumentsApi } from './types';

const grantReadPermission = 1;

/**
 * Copies a picked document into the cache. Its name comes from another app, so only the file extension is used in the
 * path.
 */
async function copyIntoCache({ uri, name }: DocumentPickerAsset) {
  const path = `${cacheDirectory()}/documents/${Date.now()}${name.match(/\.\w+$/)?.[0] ?? ''}`;
  await copyFile(uri, path);
  // The copy of a document from cloud storage is empty, since the length of the document isn't known in advance.
  // `copyAsync` can copy such a document, but blocks other native modules meanwhile.
  if ((await getFileEntry(path)).size === 0) await copyAsync({ from: uri, to: path });
  return path;
}

export const documents: DocumentsApi = {
  async pickDocument(mimeTypes = [], onCopy) {
    const { assets } = await getDocumentAsync({
      type: mimeTypes.length > 0 ? mimeTypes : '*/*',
      // On Android, the app copies the document itself. The picker would copy it on the UI thread, so a document from
      // cloud storage would freeze the app.
      copyToCacheDirectory: Platform.OS === 'ios',
    });
    const picked = assets?.[0];
    if (!picked) return undefined;
    const copying = Platform.OS === 'ios' ? Promise.resolve(picked.uri) : copyIntoCache(picked);
    onCopy?.(copying);
    const { path, size } = await getFileEntry(await copying);
    return { path, filename: picked.name, size, mime: picked.mimeType };
  },
  getDocumentWebSource,
  async openDocument(path) {
    const address = await getFileUrl(path);
    if (Platform.OS === 'ios') return shareAsync(address);
    const type = getMimeType(address);
    await startActivityAsync('android.intent.action.VIEW', {
      data: new File(address).contentUri,
      // If the type is unknown here, Android detects it from the file.
      type: type === unknownMimeType ? undefined : type,
      flags: grantReadPermission,
    }).catch(cause => {
      throw new Error('手机上没有可以打开该文件的应用', { cause });
    });
  },
};
