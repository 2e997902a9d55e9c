/*
 * Lines up badges by content, shape and position, so that their limits and special cases can be
 * compared at a glance.
 */
import { Badge, type BadgeProps } from '@pelloq/ui-kit/badge';
import { Palette } from '@pelloq/ui-kit/theme';
import { StyleSheet, View } from 'react-native';
import { Sample, Samples } from '../Sample';

export const title = 'Badge';

/**
 * The counts cover a limit on both sides: 120 with the default limit, and 10 with a limit of 9.
 * Zero appears once with the default setting and once with `showZero` off, which may leave a gap
 * in the row.
 */
export function Page() {
  return (
    <Samples>
      <Sample name="Counts">
        <Badge content={5} />
        <Badge content={12} />
        <Badge content={120} />
        <Badge content={10} maxCount={9} />
        <Badge content={0} />
        <Badge content={0} showZero={false} />
        <Badge content="新" color={Palette.Theme.Danger} />
      </Sample>
      <Sample name="Square, dot">
        <Badge type="square" content={8} />
        <Badge type="square" content="HOT" color={Palette.Theme.Warning} />
        <Badge type="dot" />
      </Sample>
      <Sample name="On a corner">
        <OnBox content={3} position="top-left" />
        <OnBox content={120} position="top-right" color={Palette.Theme.Danger} />
        <OnBox content={8} position="bottom-left" />
        <OnBox content={8} position="bottom-right" />
        <OnBox type="dot" position="top-right" />
      </Sample>
    </Samples>
  );
}

/**
 * Passes all props on to a badge inside a grey square of 44 by 44, which gives `position` a
 * visible corner to refer to.
 */
function OnBox(badge: BadgeProps) {
  return (
    <View style={styles.box}>
      <Badge {...badge} />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { width: 44, height: 44, borderRadius: 8, backgroundColor: Palette.Ribs.Divider },
});
