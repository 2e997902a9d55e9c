import { Platform, type Linking as ReactNativeLinking } from 'react-native';

let initialLink: string | null = null;

/** URLs, documents and intents that the app has passed to other apps. */
export const openedExternally: unknown[] = [];

/** Sets the link that opened the app. The system returns the same link until the activity is closed. */
export const setInitialLink = (url: string) => {
  initialLink = url;
};

/**
 * Returns the URL as React Native reads it on iOS 16. If the URL contains an invalid character, the whole URL is
 * encoded, including "#" and characters that were already encoded.
 */
export function normalizeUrl(address: string) {
  if (Platform.OS === 'android' || /^[\w\-.~:/?#[\]@!$&'()*+,;=%]*$/.test(address)) return address;
  return address.toWellFormed().replace(/[^\w\-.~:/?[\]@!$&'()*+,;=]+/g, encodeURIComponent);
}

type Linking = Pick<typeof ReactNativeLinking, 'getInitialURL' | 'canOpenURL' | 'openURL' | 'openSettings'>;

export const Linking: Linking = {
  getInitialURL: async () => initialLink,
  /** Android doesn't reveal which other apps are installed. */
  canOpenURL: async () => false,
  openURL: async url => openedExternally.push(normalizeUrl(url)),
  openSettings: async () => void openedExternally.push('settings'),
};
