import type * as Clipboard from 'expo-clipboard';
import type { getDocumentAsync } from 'expo-document-picker';
import type { IntentLauncherParams, IntentLauncherResult } from 'expo-intent-launcher';
import type { shareAsync } from 'expo-sharing';
import { Platform } from 'react-native';
import { toContentUri, waitBriefly, writeFile } from './files';
import { openedExternally } from './links';
import { requestPermission } from './permissions';

const openable = ['application/pdf', 'application/vnd.android.package-archive', 'text/csv'];

/** Android detects the file type only if the app doesn't specify one. */
const getMimeType = ({ type, data = '' }: IntentLauncherParams) => type ?? (/\.csv$/i.test(data) ? 'text/csv' : '');

export const ExpoIntentLauncher = {
  async startActivity(action: string, params: IntentLauncherParams): Promise<IntentLauncherResult> {
    if (action === 'android.settings.MANAGE_UNKNOWN_APP_SOURCES') {
      // Without the package name, the user would have to find the app in a list of all apps.
      if (params.data === 'package:com.pelloq.vantrelo') requestPermission('installing');
    } else if (params.data && !openable.includes(getMimeType(params)))
      throw new Error('No Activity found to handle Intent');
    openedExternally.push({ action, ...params });
    return { resultCode: 0 };
  },
};

export const ExpoSharing: { shareAsync: typeof shareAsync } = {
  shareAsync: async url => void openedExternally.push(url),
};

/** Simulates a user who always picks the same document. */
export const ExpoDocumentPicker: { getDocumentAsync: typeof getDocumentAsync } = {
  async getDocumentAsync({ type = [], copyToCacheDirectory } = {}) {
    if (type.length === 0) throw new Error('No type of document can be picked');
    // Android copies documents on the UI thread, even those from a cloud, which freezes the app.
    if (copyToCacheDirectory && Platform.OS === 'android') throw new Error('The app is not responding');
    const uri = writeFile(`${copyToCacheDirectory ? 'cache/DocumentPicker' : 'elsewhere'}/1.pdf`, '报价单');
    const given = copyToCacheDirectory ? uri : toContentUri(uri);
    return {
      canceled: false,
      assets: [{ uri: given, name: '报价单.pdf', mimeType: 'application/pdf', lastModified: 0 }],
    };
  },
};

let copied = '';
export const ExpoClipboard: Pick<typeof Clipboard, 'setStringAsync' | 'getStringAsync'> = {
  async setStringAsync(text) {
    await waitBriefly();
    copied = text;
    return true;
  },
  getStringAsync: async () => copied,
};
