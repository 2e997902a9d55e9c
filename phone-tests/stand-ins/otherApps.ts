import type * as Clipboard from 'expo-clipboard';
import type { getDocumentAsync } from 'expo-document-picker';
import type { IntentLauncherParams, IntentLauncherResult } from 'expo-intent-launcher';
import type { shareAsync } from 'expo-sharing';
import { Platform } from 'react-native';
import { aMoment, toContent, writeFile } from './files';
import { openedOutside } from './links';
import { request } from './rights';

const openable = ['application/pdf', 'application/vnd.android.package-archive', 'text/csv'];

/** Only where an app doesn't name the type, the system looks at the file. */
const typeOf = ({ type, data = '' }: IntentLauncherParams) => type ?? (/\.csv$/i.test(data) ? 'text/csv' : '');

export const ExpoIntentLauncher = {
  async startActivity(action: string, params: IntentLauncherParams): Promise<IntentLauncherResult> {
    if (action === 'android.settings.MANAGE_UNKNOWN_APP_SOURCES') {
      // Without its name the user would have to find the app among all others.
      if (params.data === 'package:com.pelloq.vantrelo') request('installing');
    } else if (params.data && !openable.includes(typeOf(params))) throw new Error('No Activity found to handle Intent');
    openedOutside.push({ action, ...params });
    return { resultCode: 0 };
  },
};

export const ExpoSharing: { shareAsync: typeof shareAsync } = {
  shareAsync: async url => void openedOutside.push(url),
};

/** The user picks the same document each time. */
export const ExpoDocumentPicker: { getDocumentAsync: typeof getDocumentAsync } = {
  async getDocumentAsync({ type = [], copyToCacheDirectory } = {}) {
    if (type.length === 0) throw new Error('No type of document can be picked');
    // Android's copies in the thread that draws, a document from a cloud too.
    if (copyToCacheDirectory && Platform.OS === 'android') throw new Error('The app is not responding');
    const uri = writeFile(`${copyToCacheDirectory ? 'cache/DocumentPicker' : 'elsewhere'}/1.pdf`, '报价单');
    const given = copyToCacheDirectory ? uri : toContent(uri);
    return {
      canceled: false,
      assets: [{ uri: given, name: '报价单.pdf', mimeType: 'application/pdf', lastModified: 0 }],
    };
  },
};

let copied = '';
export const ExpoClipboard: Pick<typeof Clipboard, 'setStringAsync' | 'getStringAsync'> = {
  async setStringAsync(text) {
    await aMoment();
    copied = text;
    return true;
  },
  getStringAsync: async () => copied,
};
