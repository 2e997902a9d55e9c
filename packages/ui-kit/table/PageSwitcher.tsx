/*
 * Draws the page position between two arrows and reports the requested page through `goTo`. It
 * stores no page number itself, so the text and the arrows change only when the caller passes a
 * new `current`.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '../text';
import { Palette } from '../theme';
import { Touchable } from '../touchable';

type PageSwitcherProps = { current: number; pageCount: number; goTo: (page: number) => void };

/**
 * Pages count from 1. At page 3 of 3 the right arrow is disabled, and the left one calls
 * `goTo(2)`. With a single page both are disabled.
 */
export function PageSwitcher({ current, pageCount, goTo }: PageSwitcherProps) {
  return (
    <View style={styles.row}>
      <Arrow sign="<" label="上一页" disabled={current <= 1} onPress={() => goTo(current - 1)} />
      <Text style={styles.page}>{`${current} / ${pageCount}`}</Text>
      <Arrow sign=">" label="下一页" disabled={current >= pageCount} onPress={() => goTo(current + 1)} />
    </View>
  );
}

type ArrowProps = { sign: string; label: string; disabled: boolean; onPress: () => void };

function Arrow({ sign, label, disabled, onPress }: ArrowProps) {
  return (
    <Touchable hitSlop={6} aria-label={label} disabled={disabled} onPress={onPress} style={styles.arrow}>
      <Text style={{ color: disabled ? Palette.Text.Subordinate : Palette.Text.Primary }}>{sign}</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  page: { marginHorizontal: 10, color: Palette.Text.Primary },
  arrow: { padding: 8 },
});
