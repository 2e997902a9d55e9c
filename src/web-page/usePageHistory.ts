import type { WebViewReference } from '@pelloq/webview';
import { StackActions, usePreventRemove } from '@react-navigation/native';
import { type RefObject, useRef, useState } from 'react';
import type { RootScreenProps } from '../routes';

type Navigation = RootScreenProps<'WebViewScreen'>['navigation'];

/** Steps of the user. Whatever else removes the screen, such as an expired sign-in, is never held up. */
const stepsBack = ['GO_BACK', 'POP'];

/** Walks back through the page's own history before a step back leaves the screen. */
export function usePageHistory(navigation: Navigation, webView: RefObject<WebViewReference | null>) {
  const [canGoBack, setCanGoBack] = useState(false);
  const leaving = useRef(false);

  usePreventRemove(canGoBack, ({ data: { action } }) => {
    if (leaving.current || !stepsBack.includes(action.type)) return navigation.dispatch(action);
    webView.current?.goBack();
    // The page it goes to tells whether there is more; one that tells nothing must not hold the user.
    setCanGoBack(false);
  });

  return {
    setCanGoBack,
    /** Leaves the screen whatever the page's history, and also when another one has opened above it. */
    leave() {
      leaving.current = true;
      navigation.dispatch(({ key }) => ({ ...StackActions.pop(), target: key }));
      leaving.current = false;
    },
  };
}
