import type { View } from 'react-native';

/**
 * Measures the position and size of a view in its window. Android's own `measureInWindow` counts from below the status
 * bar, although the app also renders behind it.
 */
export function measureInWindow(view: View, onMeasured: (x: number, y: number, width: number, height: number) => void) {
  view.measure((_x, _y, width, height, pageX, pageY) => onMeasured(pageX, pageY, width, height));
}
