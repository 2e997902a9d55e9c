import { getOS } from '@pelloq/platform/system';
import { useWindowDimensions } from 'react-native';

const design = { width: 750, height: 1334, density: 2 };
const androidStatusBarHeight = 24;

/** Scales sizes from a 750 × 1334 px design to the size of the screen. */
export function useDesignScaling() {
  const window = useWindowDimensions();
  const isIOS = getOS() === 'ios';
  const horizontal = window.width / design.width;
  const vertical = (window.height - (isIOS ? 0 : androidStatusBarHeight)) / design.height;

  // Android doesn't render lines thinner than 1.
  const roundUp = (size: number) => (size >= 1 ? Math.ceil(size) : isIOS ? 0.5 : 1);

  return {
    autoWidth: (size: number) => roundUp(size * horizontal),
    autoHeight: (size: number) => roundUp(size * vertical),
    /** Scales a font size by the smaller of the horizontal and vertical factors. */
    scaleSize: (size: number) =>
      Math.round(size * design.density * Math.min(horizontal, vertical) + 0.5) / design.density + 1,
  };
}
