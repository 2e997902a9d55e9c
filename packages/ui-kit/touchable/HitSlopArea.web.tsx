import { StyleSheet, View } from 'react-native';
import type { HitSlopAreaProps } from './hitSlopAreaProps';

/** Implements `hitSlop` in browsers: an invisible, larger touch area behind the content. */
export function HitSlopArea({ slop }: HitSlopAreaProps) {
  const {
    top = 0,
    right = 0,
    bottom = 0,
    left = 0,
  } = typeof slop === 'number' ? { top: slop, right: slop, bottom: slop, left: slop } : slop;
  return <View aria-hidden style={[styles.area, { top: -top, right: -right, bottom: -bottom, left: -left }]} />;
}

const styles = StyleSheet.create({
  area: { position: 'absolute' },
});
