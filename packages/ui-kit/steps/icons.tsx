/*
 * Draws the built-in icon of a step, as a dot or as a circle with a number, from nothing but the
 * status and colors passed in. `Steps` chooses between the two through `progressDot` and derives
 * the status from the position of the step. Neither icon keeps state, and without a status both
 * look like a waiting step.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '../icon';
import { Text } from '../text';
import { Palette } from '../theme';
import type { StepsStatus } from './StepsStep';

export type StepsDotIconProps = { status?: StepsStatus; primaryColor?: string };

export function StepsDotIcon({ status = 'wait', primaryColor = Palette.Theme.Primary }: StepsDotIconProps) {
  if (status === 'process') {
    return (
      <View style={[styles.ring, { backgroundColor: primaryColor }]}>
        <View style={styles.ringCentre} />
      </View>
    );
  }
  return (
    <View style={styles.dotArea}>
      <View style={[styles.dot, { backgroundColor: status === 'wait' ? Palette.Text.Subordinate : primaryColor }]} />
    </View>
  );
}

export type StepsNumberIconProps = StepsDotIconProps & { number?: number; backgroundColor?: string };

export function StepsNumberIcon({
  status = 'wait',
  number = 0,
  backgroundColor = Palette.Ribs.Background,
  primaryColor = Palette.Theme.Primary,
}: StepsNumberIconProps) {
  // A finished step shows an icon in an outlined circle, so `number` is ignored here.
  if (status === 'finish') {
    return (
      <View style={[styles.circle, { backgroundColor, borderColor: primaryColor }]}>
        <Icon name="icgeneral_selected" size={12} color={primaryColor} />
      </View>
    );
  }
  const isWaiting = status === 'wait';
  // Only "wait" is outlined at this point. A custom status falls through to the filled circle and
  // so looks like "process".
  const background = isWaiting
    ? { backgroundColor, borderColor: Palette.Text.Tip }
    : { backgroundColor: primaryColor, borderColor: primaryColor };
  return (
    <View style={[styles.circle, background]}>
      <Text style={[styles.number, { color: isWaiting ? Palette.Text.Subordinate : Palette.Text.White }]}>
        {number}
      </Text>
    </View>
  );
}

const centred = { alignItems: 'center', justifyContent: 'center' } as const;

/**
 * `dotArea` is as wide as `ring`, 16, although its dot is only 10 wide. This way the texts of
 * vertical steps start at the same distance, whichever dot is beside them.
 */
const styles = StyleSheet.create({
  ring: { width: 16, height: 16, borderRadius: 8, ...centred },
  ringCentre: { width: 8, height: 8, borderRadius: 5, backgroundColor: Palette.Theme.White },
  dotArea: { width: 16, height: 10, ...centred },
  dot: { width: 10, height: 10, borderRadius: 5 },
  circle: { width: 24, height: 24, borderRadius: 12, borderWidth: 1, ...centred },
  number: { fontSize: 13 },
});
