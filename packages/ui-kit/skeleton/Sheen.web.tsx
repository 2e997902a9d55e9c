import { StyleSheet, View, type ViewStyle } from 'react-native';
import { Gradient } from '../gradient';
import { type SheenProps, sheenDuration } from './sheenProps';

/**
 * Runs as a CSS animation, without JavaScript. Its steps are the same for every width: the track moves by its own
 * length while the sheen on it moves back by its own.
 */
export function Sheen({ range, share, gradient }: SheenProps) {
  return (
    <View style={[styles.moving, styles.track, { width: range }]}>
      <Gradient {...gradient} style={[styles.moving, styles.sheen, { width: range * share }]} />
    </View>
  );
}

const move = (distance: string) => ({
  animationKeyframes: { from: { transform: 'translateX(0)' }, to: { transform: `translateX(${distance})` } },
});

const styles = StyleSheet.create({
  moving: {
    height: '100%',
    animationDuration: `${sheenDuration}ms`,
    animationIterationCount: 'infinite',
    animationTimingFunction: 'ease-in-out',
  } as ViewStyle,
  track: move('100%') as ViewStyle,
  sheen: move('-100%') as ViewStyle,
});
