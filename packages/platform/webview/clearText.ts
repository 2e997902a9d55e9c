import { getOS } from '../system';

/**
 * Whether pages and pictures may come unencrypted, as `scripts/clear-text.js` has it: in a build for production iOS lets
 * web content alone do so, and Android nothing.
 */
export const allowsClearText = () => process.env.EXPO_PUBLIC_PRODUCTION === 'false' || getOS() === 'ios';

/** Whether a page can be shown in the app; all others are for the phone's browser. */
export const isShowable = (address: string) => !/^http:/i.test(address) || allowsClearText();
