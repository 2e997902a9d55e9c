import { getOS } from '@pelloq/platform/system';
import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';

/** Whether the keyboard has pushed up the foot of the page, as Android's does. */
export function useKeyboardBelow() {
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
