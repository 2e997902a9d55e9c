import { getOS } from '@pelloq/platform/system';
import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';

/** Returns whether the keyboard is open on Android, where it pushes up the bottom of the screen. */
export function useIsAndroidKeyboardOpen() {
  const [isShown, setShown] = useState(false);

  useEffect(() => {
    if (getOS() !== 'android') return;
    const subscriptions = [
      Keyboard.addListener('keyboardDidShow', () => setShown(true)),
      Keyboard.addListener('keyboardDidHide', () => setShown(false)),
    ];
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  }, []);

  return isShown;
}
