export { allowsClearText, isShowable } from './clearText';
export type * from './types';
export { useLife } from './useLife';
export { WebView } from './WebView';
