import { useAndroidKeyboardOverlap } from '@pelloq/ui-kit/keyboard';
import { type RefObject, useState } from 'react';
import type { View } from 'react-native';

/**
 * Whether the phone's web view adjusts pages to the keyboard by itself. Applies to all web views, since they have the
 * same version.
 */
let isHandledByWebView = false;

/**
 * Returns the padding that keeps a web view above Android's keyboard. 0 if the web view adjusts to the keyboard by
 * itself.
 */
export function useKeyboardPadding(frame: RefObject<View | null>) {
  const covered = useAndroidKeyboardOverlap(frame);
  const [isHandled, setHandled] = useState(isHandledByWebView);

  return {
    paddingBottom: isHandled ? 0 : covered,
    onKeyboardFitted() {
      isHandledByWebView = true;
      setHandled(true);
    },
  };
}
