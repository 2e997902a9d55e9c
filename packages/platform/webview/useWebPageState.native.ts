import { useRef } from 'react';
import type { WebViewErrorEvent, WebViewNavigationEvent } from 'react-native-webview/lib/WebViewTypes';
import { getOS } from '../system';
import type { WebPageState, WebViewProps } from './types';

type Listeners = Pick<WebViewProps, 'onLoadStart' | 'onLoadEnd' | 'onError' | 'onPageChange'>;

/** Converts the events of Android's and iOS's web views to the same page state. */
export function useWebPageState({ onLoadStart, onLoadEnd, onError, onPageChange }: Listeners) {
  const shown = useRef<WebPageState>({ url: '', title: '', canGoBack: false });
  /** URL of the current page, or of the one that is loading. */
  const address = useRef('');
  /** True after a page failed to load on iOS, where the web view then still contains the previous page. */
  const hasFailed = useRef(false);

  function change({ url, title, canGoBack }: WebPageState) {
    shown.current = { url, title, canGoBack };
    // After a failed load, the page that is still in the web view counts as the previous one, so the user can go back.
    onPageChange?.({ url: address.current, title, canGoBack: canGoBack || hasFailed.current });
  }

  function finish(page: WebPageState) {
    address.current = page.url;
    hasFailed.current = false;
    change(page);
    onLoadEnd?.(shown.current);
  }

  return {
    address,
    hasFailed,
    /** Updates the state from a message's metadata. Its URL is ignored, since it can be that of an iframe. */
    updateFromMessage: ({ title, canGoBack }: WebPageState) => change({ ...shown.current, title, canGoBack }),
    /** After a failed load on iOS, reports the previous page as the current one, since it is still in the web view. */
    returnToShownPage: () => finish(shown.current),
    events: {
      onLoadStart({ nativeEvent: { url, canGoBack, loading } }: WebViewNavigationEvent) {
        address.current = url;
        hasFailed.current = false;
        // Only updates `canGoBack`: the new title isn't known yet, and iOS still shows the old page.
        change({ ...shown.current, canGoBack });
        // Ignores events that Android also sends for navigation within a page and for its own error page.
        if (loading || getOS() === 'ios') onLoadStart?.();
      },
      onLoad: ({ nativeEvent: page }: WebViewNavigationEvent) => finish(page),
      onError({ nativeEvent: failure }: WebViewErrorEvent) {
        onError?.(failure);
        hasFailed.current = getOS() === 'ios' && failure.url !== '';
        if (hasFailed.current) change(shown.current);
      },
    },
  };
}
