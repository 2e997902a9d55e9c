import { getDocumentAsync } from 'expo-document-picker';
import { File } from 'expo-file-system';
import { startActivityAsync } from 'expo-intent-launcher';
import { shareAsync } from 'expo-sharing';
import { Platform } from 'react-native';
import { getEntry, mimeTypeOf, toLoadable } from '../files';
import type { Documents } from './types';

const grantReadPermission = 1;

export const documents: Documents = {
  async pickDocument(mimeTypes = []) {
    const { assets } = await getDocumentAsync({
      type: mimeTypes.length > 0 ? mimeTypes : '*/*',
      copyToCacheDirectory: true,
    });
    const picked = assets?.[0];
    if (!picked) return undefined;
    const { path, size } = await getEntry(picked.uri);
    return { path, filename: picked.name, size, mime: picked.mimeType };
  },
  async openDocument(path) {
    const address = await toLoadable(path);
    if (Platform.OS === 'ios') return shareAsync(address);
    await startActivityAsync('android.intent.action.VIEW', {
      data: new File(address).contentUri,
      type: mimeTypeOf(address),
      flags: grantReadPermission,
    });
  },
};
