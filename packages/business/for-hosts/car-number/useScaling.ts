import { getOS } from '@pelloq/platform/system';
import { useWindowDimensions } from 'react-native';

const drawing = { width: 750, height: 1334, density: 2 };
const statusBarOfAndroid = 24;

/** Sizes of a drawing of 750 by 1334, fitted to the screen. */
export function useScaling() {
  const window = useWindowDimensions();
  const isIOS = getOS() === 'ios';
  const horizontal = window.width / drawing.width;
  const vertical = (window.height - (isIOS ? 0 : statusBarOfAndroid)) / drawing.height;

  // Thinner lines vanish on Android.
  const roundUp = (size: number) => (size >= 1 ? Math.ceil(size) : isIOS ? 0.5 : 1);

  return {
    autoWidth: (size: number) => roundUp(size * horizontal),
    autoHeight: (size: number) => roundUp(size * vertical),
    /** For text, which follows the tighter side of the screen. */
    scaleSize: (size: number) =>
      Math.round(size * drawing.density * Math.min(horizontal, vertical) + 0.5) / drawing.density + 1,
  };
}
