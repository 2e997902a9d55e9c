export { clearCookies } from './clearCookies';
export type * from './types';
export { WebView } from './WebView';
