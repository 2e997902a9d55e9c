import { getOS } from '@pelloq/platform/system';
import { use, useEffect, useState } from 'react';
import { Keyboard, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

export type KeyboardSpacerProps = {
  /** Additional height, added to that of the keyboard. */
  topInsets?: number;
};

/**
 * View with the height of the open keyboard, which keeps the content above it visible. The height excludes the phone's
 * navigation bar, since sheets already have a padding for it.
 */
export function KeyboardSpacer({ topInsets = 0 }: KeyboardSpacerProps) {
  const [height, setHeight] = useState(() => (Keyboard.isVisible() && Keyboard.metrics()?.height) || 0);
  const insets = use(SafeAreaInsetsContext);
  // Android already excludes the navigation bar from the keyboard's height.
  const bar = getOS() === 'ios' ? (insets?.bottom ?? 0) : 0;

  useEffect(() => {
    const subscriptions = [
      Keyboard.addListener('keyboardDidShow', event => setHeight(event.endCoordinates.height)),
      // iOS sends this event before the keyboard slides away, so a dialog that closes the keyboard opens directly at
      // its final position.
      Keyboard.addListener('keyboardWillHide', () => setHeight(0)),
      Keyboard.addListener('keyboardDidHide', () => setHeight(0)),
    ];
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  }, []);

  return <View style={{ height: height && Math.max(0, height - bar + topInsets) }} />;
}
