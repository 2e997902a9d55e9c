/*
 * Passes React Native's own window measurement straight to the callback.
 */
import type { View } from 'react-native';

export function measureInWindow(view: View, onMeasured: (x: number, y: number, width: number, height: number) => void) {
  view.measureInWindow(onMeasured);
}
