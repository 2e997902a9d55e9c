import type { WebPageState, WebViewFailure, WebViewHandle } from '@pelloq/platform/webview';
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { eventText, type PageActions, runPageAction } from './page-messages';

export type WebViewMessager = {
  /** Delivers an event to the page. */
  send: (event: string, args?: unknown[]) => void;
};

export type WebViewReference = {
  reload: () => void;
  goBack: () => void;
  /** Nothing until the page has loaded. */
  messagerInstance: () => WebViewMessager | undefined;
};

export type WebViewLoadEvent = { nativeEvent: WebPageState };
export type WebViewMessageEvent = { nativeEvent: WebPageState & { data: string } };

export type WebViewOptions = {
  ref?: Ref<WebViewReference>;
  actions?: PageActions;
  onTitleChanged?: (title: string) => void;
  onLoadEnd?: (event: WebViewLoadEvent) => void;
  onMessage?: (event: WebViewMessageEvent) => void;
};

/** Follows the loading of a page and speaks with it. `events` and `view` go to the platform's web view. */
export function useWebView({ ref, actions = {}, onTitleChanged, onLoadEnd, onMessage }: WebViewOptions) {
  const view = useRef<WebViewHandle>(null);
  const ready = useRef(false);
  const title = useRef('');
  const [progress, setProgress] = useState(0);
  const [failure, setFailure] = useState<WebViewFailure>();

  const messager: WebViewMessager = {
    send: (event, args = []) => view.current?.postMessage(eventText(event, args)),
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
  }));

  const events = {
    onLoadStart() {
      ready.current = false;
      setProgress(0);
    },
    onLoadProgress: setProgress,
    onLoadEnd(page: WebPageState) {
      ready.current = true;
      setProgress(1);
      onLoadEnd?.({ nativeEvent: page });
    },
    onError: setFailure,
    onPageChange(page: WebPageState) {
      if (page.title === title.current) return;
      title.current = page.title;
      onTitleChanged?.(page.title);
    },
    onMessage(text: string, page: WebPageState) {
      runPageAction(text, actions);
      onMessage?.({ nativeEvent: { ...page, data: text } });
    },
  };

  return { view, events, progress, failure, reload };
}
