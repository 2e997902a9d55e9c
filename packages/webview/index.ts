export type { WebPageState, WebViewSource } from '@pelloq/platform/webview';
export { type PageActions, runActionRequestedByPage } from './page-messages';
export { getOrigin, getTrustedOrigins } from './trusted-origins';
export { useCookie } from './useCookie';
export {
  useWebView,
  type WebViewLoadEvent,
  type WebViewMessageEvent,
  type WebViewMessager,
  type WebViewReference,
} from './useWebView';
export { WebView, WebView as default, type WebViewProps, type WebViewScrollEvent } from './WebView';
export { WebViewError, type WebViewErrorProps } from './WebViewError';
export { WebViewLoadProgress, type WebViewLoadProgressProps } from './WebViewLoadProgress';
