/*
 * Connects the app to the system's links through React Native's `Linking`, encoding addresses
 * before opening them.
 */
import { Linking } from 'react-native';
import { encodeUrl } from '../files/paths';
import type { LinksApi } from './types';

export const links: LinksApi = {
  openURL: async url => void (await Linking.openURL(encodeUrl(url))),
  // `getInitialURL` resolves to null without a link.
  getInitialLink: async () => (await Linking.getInitialURL()) ?? undefined,
  onIncomingLink(listener) {
    const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
    return () => subscription.remove();
  },
};
