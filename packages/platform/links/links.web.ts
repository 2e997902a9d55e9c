/*
 * Opens links with the browser itself, and receives the start link and later ones from the
 * simulated phone.
 */
import { onSimulatedPhoneEvent, recordNativeCall, takeStartReason } from '../browser-phone';
import type { LinksApi } from './types';

export const links: LinksApi = {
  async openURL(url) {
    recordNativeCall('links', 'openURL', url);
    // "noopener" denies the new page access to this window.
    if (/^https?:/i.test(url)) window.open(url, '_blank', 'noopener');
    else if (/^(tel|sms|mailto):/i.test(url)) window.location.href = url;
    else throw new Error(`No app opens ${url}`);
  },
  getInitialLink: async () => takeStartReason('link'),
  onIncomingLink: listener => onSimulatedPhoneEvent('link', listener),
};
