/*
 * Draws a bar that moves one step back or forward through a list held by the parent. It keeps no
 * position of its own: a press reports the new index through `onChange`, and at either end a toast
 * appears instead.
 */
import { Icon } from '@pelloq/ui-kit/icon';
import { Text } from '@pelloq/ui-kit/text';
import { Toast } from '@pelloq/ui-kit/toast';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Colors } from '../colors';

/**
 * `position` counts from 0 and lies below `count`.
 */
type TenderSwitcherProps = { count: number; position: number; onChange: (position: number) => void };

/** Bar with buttons that open the previous and the next tender of the list. */
export function TenderSwitcher({ count, position, onChange }: TenderSwitcherProps) {
  // Read before the early return, since hooks must run in the same order on each render.
  const { bottom } = useSafeAreaInsets();
  if (count <= 1) return null;

  // With 3 tenders, position 1 leads to 0 or 2. At position 2 the next button only shows the
  // toast, so `onChange` doesn't get an index past the end.
  return (
    <View style={[styles.bar, { paddingBottom: bottom }]}>
      <Touchable
        style={styles.half}
        onPress={() => (position > 0 ? onChange(position - 1) : Toast.info('已经是第一个了！'))}
      >
        <Icon name="icnavigation_back" size={13} color={Colors.PlaceholderTextColor} />
        <Text style={styles.label}>上一个</Text>
      </Touchable>
      <View style={styles.line} />
      <Touchable
        style={styles.half}
        onPress={() => (position < count - 1 ? onChange(position + 1) : Toast.info('到底了！'))}
      >
        <Text style={styles.label}>下一个</Text>
        <Icon name="icnavigation_arrow_right" size={13} color={Colors.PlaceholderTextColor} />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: Colors.DivideBorderColor,
    backgroundColor: Colors.White,
  },
  half: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6, height: 50 },
  line: { width: StyleSheet.hairlineWidth, height: 20, backgroundColor: Colors.DisabledColor },
  label: { fontSize: 14, fontWeight: 'bold', color: Colors.SecondaryFontColor },
});
