export type * from './types';
export { allowsUnencryptedHttp, canOpenInWebView } from './unencryptedHttp';
export { useWebViewRestart } from './useWebViewRestart';
export { canPageRunBeforeGlobals, WebView } from './WebView';
