import type { WebPageState, WebViewReference } from '@pelloq/webview';
import { StackActions, usePreventRemove } from '@react-navigation/native';
import { type RefObject, useRef, useState } from 'react';
import type { RootScreenProps } from '../routes';

type Navigation = RootScreenProps<'WebViewScreen'>['navigation'];

/** Steps of the user. Whatever else removes the screen, such as an expired sign-in, is never held up. */
const stepsBack = ['GO_BACK', 'POP'];

/** Milliseconds within which a second step back leaves a page that has kept the user by the first one. */
const soon = 2000;

/** Walks back through the page's own history before a step back leaves the screen. */
export function usePageHistory(navigation: Navigation, webView: RefObject<WebViewReference | null>) {
  const [canGoBack, setCanGoBack] = useState(false);
  const leaving = useRef(false);
  /** The addresses that the user has come through. */
  const trail = useRef<string[]>([]);
  const lastStep = useRef({ time: 0, from: 0 });

  usePreventRemove(canGoBack, ({ data: { action } }) => {
    const { time, from } = lastStep.current;
    // Pages can add to their history whenever one goes back.
    const isKept = Date.now() - time < soon && trail.current.length >= from;
    if (leaving.current || isKept || !stepsBack.includes(action.type)) return navigation.dispatch(action);
    lastStep.current = { time: Date.now(), from: trail.current.length };
    // The page it goes to tells whether there is more; one that tells nothing must not hold the user.
    setCanGoBack(false);
    webView.current?.goBack();
  });

  return {
    followPage(page: WebPageState) {
      const { current: addresses } = trail;
      const known = addresses.lastIndexOf(page.url);
      if (known < 0) addresses.push(page.url);
      else addresses.length = known + 1;
      setCanGoBack(page.canGoBack);
    },
    /** Leaves the screen whatever the page's history, and also when another one has opened above it. */
    leave() {
      leaving.current = true;
      navigation.dispatch(({ key }) => ({ ...StackActions.pop(), target: key }));
      leaving.current = false;
    },
  };
}
