import type { WebPageState, WebViewReference } from '@pelloq/webview';
import { StackActions, usePreventRemove } from '@react-navigation/native';
import { type RefObject, useRef, useState } from 'react';
import type { RootScreenProps } from '../routes';

type Navigation = RootScreenProps<'WebViewScreen'>['navigation'];

/**
 * Navigation actions triggered by the user. All other ways to remove the screen, such as an expired session, are never
 * blocked.
 */
const backActions = ['GO_BACK', 'POP'];

/**
 * Milliseconds within which a second press of the back button closes the screen, if the first press hasn't led to an
 * earlier web page.
 */
const doubleBackTime = 2000;

/** Makes the back button go through the web page's own history first, and only then close the screen. */
export function useWebPageHistory(navigation: Navigation, webView: RefObject<WebViewReference | null>) {
  const [canGoBack, setCanGoBack] = useState(false);
  const leaving = useRef(false);
  /** URLs of the pages between the first page and the current one. */
  const visitedUrls = useRef<string[]>([]);
  const lastBack = useRef({ time: 0, from: 0 });

  usePreventRemove(canGoBack, ({ data: { action } }) => {
    const { time, from } = lastBack.current;
    // Some web pages add a new history entry each time the user goes back. Without this check, the user could never
    // leave them.
    const isTrapped = Date.now() - time < doubleBackTime && visitedUrls.current.length >= from;
    if (leaving.current || isTrapped || !backActions.includes(action.type)) return navigation.dispatch(action);
    lastBack.current = { time: Date.now(), from: visitedUrls.current.length };
    // Until the earlier web page has loaded and reported its history, the back button closes the screen. Otherwise a
    // page that never reports would trap the user.
    setCanGoBack(false);
    webView.current?.goBack();
  });

  return {
    followPage(page: WebPageState) {
      const { current: urls } = visitedUrls;
      const known = urls.lastIndexOf(page.url);
      if (known < 0) urls.push(page.url);
      else urls.length = known + 1;
      setCanGoBack(page.canGoBack);
    },
    /** Closes the screen regardless of the page's history, even if another screen has opened above it. */
    leave() {
      leaving.current = true;
      navigation.dispatch(({ key }) => ({ ...StackActions.pop(), target: key }));
      leaving.current = false;
    },
  };
}
