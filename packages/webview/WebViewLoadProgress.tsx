/*
 * Draws a thin bar along the top edge of its container, as wide as the loading progress.
 */
import { Palette } from '@pelloq/ui-kit/theme';
import { StyleSheet, View } from 'react-native';

export type WebViewLoadProgressProps = {
  /** Loading progress from 0 to 1. The bar is hidden at 1. */
  progress: number;
  color?: string;
};

export function WebViewLoadProgress({ progress, color = Palette.Theme.Primary }: WebViewLoadProgressProps) {
  if (progress >= 1) return null;

  // Starts at a tenth of the width, so that a bar is visible at once: 0 gives 10, 0.456 gives 46.
  const percent = Math.round(Math.max(progress, 0.1) * 100);
  return (
    <View
      role="progressbar"
      aria-label="加载中"
      aria-valuenow={percent}
      style={[styles.bar, { width: `${percent}%`, backgroundColor: color }]}
    />
  );
}

const styles = StyleSheet.create({
  bar: { position: 'absolute', top: 0, left: 0, height: 2 },
});
