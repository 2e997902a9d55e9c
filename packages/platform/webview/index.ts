export { allowsClearText, isShowable } from './clearText';
export type * from './types';
export { useLife } from './useLife';
export { areGlobalsLate, WebView } from './WebView';
