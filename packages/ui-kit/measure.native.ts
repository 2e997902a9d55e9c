import type { View } from 'react-native';

/**
 * Tells where a view stands in its window. Android's own `measureInWindow` counts from below the status bar, though the
 * app is drawn behind that, too.
 */
export function measureInWindow(view: View, tell: (x: number, y: number, width: number, height: number) => void) {
  view.measure((_x, _y, width, height, pageX, pageY) => tell(pageX, pageY, width, height));
}
