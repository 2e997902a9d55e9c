import { useRef } from 'react';
import type { WebViewErrorEvent, WebViewNavigationEvent } from 'react-native-webview/lib/WebViewTypes';
import { getOS } from '../system';
import type { WebPageState, WebViewProps } from './types';

type Listeners = Pick<WebViewProps, 'onLoadStart' | 'onLoadEnd' | 'onError' | 'onPageChange'>;

/** Converts the events of Android's and iOS's web views to the same page state. */
export function usePageState({ onLoadStart, onLoadEnd, onError, onPageChange }: Listeners) {
  const shown = useRef<WebPageState>({ url: '', title: '', canGoBack: false });
  /** URL of the current page, or of the one that is loading. */
  const address = useRef('');
  /** True if loading the page failed on iOS, where the web view still shows the previous page then. */
  const isLost = useRef(false);

  function change({ url, title, canGoBack }: WebPageState) {
    shown.current = { url, title, canGoBack };
    // After a failed load, going back means returning to the page that is still in the view.
    onPageChange?.({ url: address.current, title, canGoBack: canGoBack || isLost.current });
  }

  function finish(page: WebPageState) {
    address.current = page.url;
    isLost.current = false;
    change(page);
    onLoadEnd?.(shown.current);
  }

  return {
    address,
    isLost,
    /** Updates the state from a message's metadata. Its URL is ignored, since it can be that of an iframe. */
    hear: ({ title, canGoBack }: WebPageState) => change({ ...shown.current, title, canGoBack }),
    /** Returns to the page that is still in the view after a failed load. */
    stay: () => finish(shown.current),
    events: {
      onLoadStart({ nativeEvent: { url, canGoBack, loading } }: WebViewNavigationEvent) {
        address.current = url;
        isLost.current = false;
        // The title isn't known yet, and on iOS the old page is still shown.
        change({ ...shown.current, canGoBack });
        // Android also sends this event for navigation within a page and for its own error page.
        if (loading || getOS() === 'ios') onLoadStart?.();
      },
      onLoad: ({ nativeEvent: page }: WebViewNavigationEvent) => finish(page),
      onError({ nativeEvent: failure }: WebViewErrorEvent) {
        onError?.(failure);
        isLost.current = getOS() === 'ios' && failure.url !== '';
        if (isLost.current) change(shown.current);
      },
    },
  };
}
