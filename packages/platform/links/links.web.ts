import { onPhoneEvent, recordCall, takeStart } from '../browser-phone';
import type { Links } from './types';

export const links: Links = {
  async openURL(url) {
    recordCall('links', 'openURL', url);
    if (/^https?:/i.test(url)) window.open(url, '_blank', 'noopener');
    else if (/^(tel|sms|mailto):/i.test(url)) window.location.href = url;
    else throw new Error(`No app opens ${url}`);
  },
  getInitialLink: async () => takeStart('link'),
  onLink: listener => onPhoneEvent('link', listener),
};
