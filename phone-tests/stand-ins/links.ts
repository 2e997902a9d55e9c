import { Platform, type Linking as ReactNativeLinking } from 'react-native';

let first: string | null = null;

/** What the app handed to other apps, such as an address or a document. */
export const openedOutside: unknown[] = [];

/** A link that opens a window of the app; the phone names it as long as the window is there. */
export const startWithLink = (url: string) => {
  first = url;
};

/**
 * How React Native reads an address on iOS 16: one that holds anything that may not stand there is encoded whole, what was
 * encoded already and the "#" too.
 */
export function readAddress(address: string) {
  if (Platform.OS === 'android' || /^[\w\-.~:/?#[\]@!$&'()*+,;=%]*$/.test(address)) return address;
  return address.toWellFormed().replace(/[^\w\-.~:/?[\]@!$&'()*+,;=]+/g, encodeURIComponent);
}

type Linking = Pick<typeof ReactNativeLinking, 'getInitialURL' | 'canOpenURL' | 'openURL' | 'openSettings'>;

export const Linking: Linking = {
  getInitialURL: async () => first,
  /** Android tells no app which others there are. */
  canOpenURL: async () => false,
  openURL: async url => openedOutside.push(readAddress(url)),
  openSettings: async () => void openedOutside.push('settings'),
};
