import { useRef } from 'react';
import type { WebViewErrorEvent, WebViewNavigationEvent } from 'react-native-webview/lib/WebViewTypes';
import { getOS } from '../system';
import type { WebPageState, WebViewProps } from './types';

type Listeners = Pick<WebViewProps, 'onLoadStart' | 'onLoadEnd' | 'onError' | 'onPageChange'>;

/** Makes of what Android's and iOS's views tell of their pages what both have in common. */
export function usePageState({ onLoadStart, onLoadEnd, onError, onPageChange }: Listeners) {
  const shown = useRef<WebPageState>({ url: '', title: '', canGoBack: false });
  /** Where the view is, or is on its way to. */
  const address = useRef('');
  /** Whether an iPhone could not load what is there. The page before is still in its view then. */
  const isLost = useRef(false);

  function change({ url, title, canGoBack }: WebPageState) {
    shown.current = { url, title, canGoBack };
    // The view itself knows of no way back from where it has not come to.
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
    /** Each message tells of the page too; only its address may be that of a frame. */
    hear: ({ title, canGoBack }: WebPageState) => change({ ...shown.current, title, canGoBack }),
    /** The page in the view is the one that counts, whatever has been tried since. */
    stay: () => finish(shown.current),
    events: {
      onLoadStart({ nativeEvent: { url, canGoBack, loading } }: WebViewNavigationEvent) {
        address.current = url;
        isLost.current = false;
        // The title comes later, and on an iPhone the page too.
        change({ ...shown.current, canGoBack });
        // Android also says so when a page moves within itself, and when the view shows its own page about a failure.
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
