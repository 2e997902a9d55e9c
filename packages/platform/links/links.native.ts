import { Linking } from 'react-native';
import type { Links } from './types';

let initialLinkGiven = false;

export const links: Links = {
  openURL: async url => void (await Linking.openURL(url)),
  async getInitialLink() {
    if (initialLinkGiven) return undefined;
    initialLinkGiven = true;
    return (await Linking.getInitialURL()) ?? undefined;
  },
  onLink(listener) {
    const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
    return () => subscription.remove();
  },
};
