import { StyleSheet, View, type ViewStyle } from 'react-native';
import { Gradient } from '../gradient';
import { type SheenProps, sheenDuration } from './sheenProps';

/**
 * Shimmer highlight, moved by CSS only. The keyframes work for every width: the track moves to the right by 100% of its
 * width, while the highlight on it moves back by 100% of its own.
 */
export function Sheen({ range, share, gradient }: SheenProps) {
  return (
    <View style={[styles.moving, styles.track, { width: range }]}>
      <Gradient {...gradient} style={[styles.moving, styles.sheen, { width: range * share }]} />
    </View>
  );
}

const createKeyframes = (distance: string) => ({
  animationKeyframes: { from: { transform: 'translateX(0)' }, to: { transform: `translateX(${distance})` } },
});

const styles = StyleSheet.create({
  moving: {
    height: '100%',
    animationDuration: `${sheenDuration}ms`,
    animationIterationCount: 'infinite',
    animationTimingFunction: 'ease-in-out',
  } as ViewStyle,
  track: createKeyframes('100%') as ViewStyle,
  sheen: createKeyframes('-100%') as ViewStyle,
});
