import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { Cookie } from '../cookies/cookieText';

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
  /** The page gets the text as the `data` of a "message" event of its window. */
  postMessage(text: string): void;
  /** Calls a global function of the page. */
  call(name: string, ...args: string[]): void;
};

export type WebViewProps = {
  ref?: Ref<WebViewHandle>;
  source: WebViewSource;
  /** Set for the source's own origin only, before its page loads. */
  cookies?: Cookie[];
  /** Global variables of the source's page, there before its own scripts run unless `areGlobalsLate`. */
  globals?: Record<string, string>;
  /** Runs in the page after it has loaded. */
  script?: string;
  /** True when not given. */
  javaScriptEnabled?: boolean;
  userAgent?: string;
  sharedCookiesEnabled?: boolean;
  thirdPartyCookiesEnabled?: boolean;
  allowsProtectedMedia?: boolean;
  style?: StyleProp<ViewStyle>;
  onLoadStart?: () => void;
  /** From 0 to 1. */
  onLoadProgress?: (progress: number) => void;
  /** On Android also for a page that could not be loaded, before `onError` says so. */
  onLoadEnd?: (page: WebPageState) => void;
  onError?: (failure: WebViewFailure) => void;
  /** The view has made room for the keyboard by itself, as those of Android do from version 139 on. */
  onKeyboardFitted?: () => void;
  /** A link to a file, which an iPhone's view doesn't fetch by itself. */
  onDownload?: (address: string) => void;
  /** Each change of address, title or history. */
  onPageChange?: (page: WebPageState) => void;
  /** What the shown page posts through `window.ReactNativeWebView.postMessage(text)`, with the page that posted it. */
  onMessage?: (text: string, page: WebPageState) => void;
  onScroll?: (scroll: WebPageScroll) => void;
};
