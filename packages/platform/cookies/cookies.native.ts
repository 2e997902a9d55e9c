import CookieManager from '@preeternal/react-native-cookie-manager';
import { tellVendor } from '../vendorModule';

/** React Native's own requests share their cookies with Android's web view; on iOS that has a store of its own. */
export function clearCookies() {
  tellVendor('Networking', 'clearCookies', () => {});
  CookieManager.clearAllStores().catch(() => {});
}
