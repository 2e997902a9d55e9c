import { getOS } from '@pelloq/platform/system';
import { use, useEffect, useState } from 'react';
import { Keyboard, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

export type KeyboardSpacerProps = {
  /** Added to the keyboard's height. */
  topInsets?: number;
};

/**
 * As high as the open keyboard, so that what stands above it stays in sight; less the phone's own bar at the foot, which
 * a sheet keeps clear of anyway.
 */
export function KeyboardSpacer({ topInsets = 0 }: KeyboardSpacerProps) {
  const [height, setHeight] = useState(() => (Keyboard.isVisible() && Keyboard.metrics()?.height) || 0);
  const insets = use(SafeAreaInsetsContext);
  // Android leaves it out of the keyboard's height by itself.
  const bar = getOS() === 'ios' ? (insets?.bottom ?? 0) : 0;

  useEffect(() => {
    const subscriptions = [
      Keyboard.addListener('keyboardDidShow', event => setHeight(event.endCoordinates.height)),
      // From iOS alone, which then slides it away: a dialog that has closed it appears in its place at once.
      Keyboard.addListener('keyboardWillHide', () => setHeight(0)),
      Keyboard.addListener('keyboardDidHide', () => setHeight(0)),
    ];
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  }, []);

  return <View style={{ height: height && Math.max(0, height - bar + topInsets) }} />;
}
