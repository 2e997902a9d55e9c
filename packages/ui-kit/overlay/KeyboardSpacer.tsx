import { useEffect, useState } from 'react';
import { Keyboard, View } from 'react-native';

export type KeyboardSpacerProps = {
  /** Added to the keyboard's height. */
  topInsets?: number;
};

/** As high as the open keyboard, so that what stands above it stays in sight. */
export function KeyboardSpacer({ topInsets = 0 }: KeyboardSpacerProps) {
  const [height, setHeight] = useState(0);

  useEffect(() => {
    const shown = Keyboard.addListener('keyboardDidShow', event => setHeight(event.endCoordinates.height));
    const hidden = Keyboard.addListener('keyboardDidHide', () => setHeight(0));
    return () => {
      shown.remove();
      hidden.remove();
    };
  }, []);

  return <View style={{ height: height && Math.max(0, height + topInsets) }} />;
}
