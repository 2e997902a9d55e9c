import { useCoveredHeight } from '@pelloq/ui-kit/keyboard';
import { type RefObject, useState } from 'react';
import type { View } from 'react-native';

/** Whether the phone's web view makes room for the keyboard itself. All web views on a phone have the same version. */
let isHandledByWebView = false;

/** Returns the padding that keeps a web view above Android's keyboard. 0 if the web view does so by itself. */
export function useKeyboardRoom(frame: RefObject<View | null>) {
  const covered = useCoveredHeight(frame);
  const [isHandled, setHandled] = useState(isHandledByWebView);

  return {
    paddingBottom: isHandled ? 0 : covered,
    onKeyboardFitted() {
      isHandledByWebView = true;
      setHandled(true);
    },
  };
}
