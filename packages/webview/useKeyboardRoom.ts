import { useCoveredHeight } from '@pelloq/ui-kit/keyboard';
import { type RefObject, useState } from 'react';
import type { View } from 'react-native';

/** All views of a phone are of one version. */
let isHandledByWebView = false;

/** How much of a web view has to stay free for Android's keyboard: nothing where the view sees to it by itself. */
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
