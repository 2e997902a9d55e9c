import { getOS } from '../system';

/**
 * Whether web pages and pictures can load over plain http. Production builds allow it for web content on iOS, and not
 * at all on Android (see `scripts/cleartext-traffic.js`).
 */
export const allowsUnencryptedHttp = () => process.env.EXPO_PUBLIC_PRODUCTION === 'false' || getOS() === 'ios';

/** Whether the app may show a page in its web view. Other pages have to open in the phone's browser. */
export const canOpenInWebView = (address: string) => !/^http:/i.test(address) || allowsUnencryptedHttp();
