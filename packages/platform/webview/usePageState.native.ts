import { useRef } from 'react';
import type { WebViewErrorEvent, WebViewNavigationEvent } from 'react-native-webview/lib/WebViewTypes';
import { getOS } from '../system';
import type { WebPageState, WebViewProps } from './types';

type Listeners = Pick<WebViewProps, 'onLoadStart' | 'onLoadEnd' | 'onError' | 'onPageChange'>;

export const toPage = ({ url, title, canGoBack }: WebPageState): WebPageState => ({ url, title, canGoBack });

/** Makes of what Android's and iOS's views tell of their pages what both have in common. */
export function usePageState({ onLoadStart, onLoadEnd, onError, onPageChange }: Listeners) {
  const shown = useRef<WebPageState>({ url: '', title: '', canGoBack: false });
  const wanted = useRef('');
  const lost = useRef<{ address: string; staysBehind: boolean }>(undefined);

  function change(page: WebPageState) {
    shown.current = toPage(page);
    // The view itself knows of no way back from where it has not come to.
    onPageChange?.({ ...shown.current, canGoBack: page.canGoBack || lost.current?.staysBehind === true });
  }

  function finish(page: WebPageState) {
    lost.current = undefined;
    change(page);
    onLoadEnd?.(shown.current);
  }

  return {
    shown,
    change,
    /** The page in the view is the one that counts, whatever has been tried since. */
    stay: () => finish(shown.current),
    /** The address that an iPhone could not load, where the page before is still in its view. */
    lostAddress: () => (lost.current?.staysBehind ? lost.current.address : undefined),
    events: {
      onLoadStart({ nativeEvent: page }: WebViewNavigationEvent) {
        // Android also says so when a page moves within itself, and when the view shows its own page about a failure.
        if (getOS() === 'android' && !page.loading) {
          change(lost.current ? { ...page, title: shown.current.title } : page);
          return;
        }
        lost.current = undefined;
        wanted.current = page.url;
        onLoadStart?.();
      },
      onLoad: ({ nativeEvent: page }: WebViewNavigationEvent) => finish(page),
      onError({ nativeEvent: failure }: WebViewErrorEvent) {
        onError?.(failure);
        lost.current = { address: wanted.current, staysBehind: getOS() === 'ios' && failure.url !== '' };
        if (lost.current.staysBehind) change(shown.current);
      },
    },
  };
}
