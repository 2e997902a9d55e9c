import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { Cookie } from '../cookies/formatCookie';

export type WebViewSource = { uri: string; headers?: Record<string, string> } | { html: string };

export type WebPageState = { url: string; title: string; canGoBack: boolean };

export type WebPageScroll = {
  contentSize: { width: number; height: number };
  contentOffset: { x: number; y: number };
  layoutMeasurement: { width: number; height: number };
};

export type WebViewFailure = { domain?: string; code: number; description: string };

export type WebViewHandle = {
  reload(): void;
  goBack(): void;
  /** Sends a string to the page, which receives it as the `data` of a "message" event. */
  postMessage(text: string): void;
  /** Calls a global function of the page. */
  call(name: string, ...args: string[]): void;
};

export type WebViewProps = {
  ref?: Ref<WebViewHandle>;
  source: WebViewSource;
  /** Cookies for the source's own origin, set before the page loads. */
  cookies?: Cookie[];
  /**
   * Global variables that the app sets in the page. Unless `canPageRunBeforeGlobals`, they exist before the page's own
   * scripts run.
   */
  globals?: Record<string, string>;
  /** Script that runs in the page after it has loaded. */
  script?: string;
  /** Defaults to true. */
  javaScriptEnabled?: boolean;
  userAgent?: string;
  sharedCookiesEnabled?: boolean;
  thirdPartyCookiesEnabled?: boolean;
  allowsProtectedMedia?: boolean;
  style?: StyleProp<ViewStyle>;
  onLoadStart?: () => void;
  /** Called with the loading progress from 0 to 1. */
  onLoadProgress?: (progress: number) => void;
  /** Called when the page has loaded. On Android also called before `onError` when loading fails. */
  onLoadEnd?: (page: WebPageState) => void;
  onError?: (failure: WebViewFailure) => void;
  /** Called when the web view itself has shrunk the page to fit above the keyboard, as on Android since version 139. */
  onKeyboardFitted?: () => void;
  /** Called on iOS with the URL of a file to download. The web view doesn't download files itself there. */
  onDownload?: (url: string) => void;
  /** Called when the URL, the title or the history changes. */
  onPageChange?: (page: WebPageState) => void;
  /** Called when the page calls `window.ReactNativeWebView.postMessage(text)`. */
  onMessage?: (text: string, page: WebPageState) => void;
  onScroll?: (scroll: WebPageScroll) => void;
};
