import { getOS } from '../system';

/**
 * Whether web pages and pictures can load over plain http. Production builds allow it for web content on iOS, and not
 * at all on Android (see `scripts/clear-text.js`).
 */
export const allowsClearText = () => process.env.EXPO_PUBLIC_PRODUCTION === 'false' || getOS() === 'ios';

/** Whether a page can be shown in the app. Others have to open in the phone's browser. */
export const isShowable = (address: string) => !/^http:/i.test(address) || allowsClearText();
