import type { WebPageState, WebViewFailure, WebViewHandle, WebViewSource } from '@pelloq/platform/webview';
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { type PageActions, runActionRequestedByPage, serializeEventForPage } from './page-messages';

export type WebViewMessager = {
  /** Sends an event to the page. */
  send: (event: string, args?: unknown[]) => void;
};

export type WebViewReference = {
  reload: () => void;
  goBack: () => void;
  /** Returns undefined until a page has loaded. */
  messagerInstance: () => WebViewMessager | undefined;
  /** Calls a global JavaScript function of the page. */
  call: (name: string, ...args: string[]) => void;
};

export type WebViewLoadEvent = { nativeEvent: WebPageState };
export type WebViewMessageEvent = { nativeEvent: WebPageState & { data: string } };

export type WebViewOptions = {
  ref?: Ref<WebViewReference>;
  actions?: PageActions;
  onTitleChanged?: (title: string) => void;
  /** Called when a page starts loading or reloading. */
  onLoadStart?: () => void;
  onLoadEnd?: (event: WebViewLoadEvent) => void;
  /** Called when the URL, title or history changes, also on navigation within a page. */
  onPageChange?: (page: WebPageState) => void;
  onMessage?: (event: WebViewMessageEvent) => void;
};

/**
 * Tracks the loading of a page and exchanges messages with it. Pass the returned `events` and `view` to the `WebView`
 * of `@pelloq/platform/webview`.
 */
export function useWebView(
  source: WebViewSource,
  { ref, actions = {}, onTitleChanged, onLoadStart, onLoadEnd, onPageChange, onMessage }: WebViewOptions,
) {
  const content = 'uri' in source ? source.uri : source.html;
  const view = useRef<WebViewHandle>(null);
  const ready = useRef(false);
  const title = useRef('');
  const [progress, setProgress] = useState(0);
  const [failure, setFailure] = useState<WebViewFailure & { content: string }>();

  const messager: WebViewMessager = {
    send: (event, args = []) => view.current?.postMessage(serializeEventForPage(event, args)),
  };

  function reload() {
    setFailure(undefined);
    setProgress(0);
    view.current?.reload();
  }

  useImperativeHandle(ref, () => ({
    reload,
    goBack: () => view.current?.goBack(),
    messagerInstance: () => (ready.current ? messager : undefined),
    call: (name, ...args) => view.current?.call(name, ...args),
  }));

  const events = {
    onLoadStart() {
      setFailure(undefined);
      setProgress(0);
      onLoadStart?.();
    },
    onLoadProgress: setProgress,
    onLoadEnd(page: WebPageState) {
      ready.current = true;
      setFailure(undefined);
      setProgress(1);
      onLoadEnd?.({ nativeEvent: page });
    },
    onError: (reason: WebViewFailure) => setFailure({ ...reason, content }),
    onPageChange(page: WebPageState) {
      onPageChange?.(page);
      if (page.title === title.current) return;
      title.current = page.title;
      onTitleChanged?.(page.title);
    },
    onMessage(text: string, page: WebPageState) {
      runActionRequestedByPage(text, actions);
      onMessage?.({ nativeEvent: { ...page, data: text } });
    },
  };

  // Ignores an error of the previous page after the source has changed.
  return { view, events, progress, failure: failure?.content === content ? failure : undefined, reload };
}
