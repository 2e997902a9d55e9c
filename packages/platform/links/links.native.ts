import { Linking } from 'react-native';
import { encodeAddress } from '../files/paths';
import type { Links } from './types';

export const links: Links = {
  openURL: async url => void (await Linking.openURL(encodeAddress(url))),
  getInitialLink: async () => (await Linking.getInitialURL()) ?? undefined,
  onLink(listener) {
    const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
    return () => subscription.remove();
  },
};
