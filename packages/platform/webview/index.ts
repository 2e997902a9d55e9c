export { allowsClearText, isShowable } from './clearText';
export type * from './types';
export { WebView } from './WebView';
