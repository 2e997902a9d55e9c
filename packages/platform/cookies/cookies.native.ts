import { tellVendor } from '../vendorModule';

/** React Native's own requests share their cookies with the web view. */
export const clearCookies = () => tellVendor('Networking', 'clearCookies', () => {});
