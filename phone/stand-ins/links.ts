import type { Linking as ReactNativeLinking } from 'react-native';

let first: string | null = null;

/** What the app handed to other apps, such as an address or a document. */
export const openedOutside: unknown[] = [];

/** A link that is opened while the app doesn't run; the phone names it as long as the app lives. */
export const startWithLink = (url: string) => {
  first = url;
};

type Linking = Pick<typeof ReactNativeLinking, 'getInitialURL' | 'canOpenURL' | 'openURL' | 'openSettings'>;

export const Linking: Linking = {
  getInitialURL: async () => first,
  /** Android tells no app which others there are. */
  canOpenURL: async () => false,
  openURL: async url => openedOutside.push(url),
  openSettings: async () => void openedOutside.push('settings'),
};
