import { memo, type Ref, useImperativeHandle, useRef, useState } from 'react';
import { Pressable, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { useAccidentalPressFilter } from '../presses';
import { SnapScroller } from '../snap-scroller/SnapScroller';
import type { SnapScrollerHandle } from '../snap-scroller/snapScrollerProps';
import { Text } from '../text';
import { Palette } from '../theme';

export type PickerRowStyles = {
  itemContainerStyle?: StyleProp<ViewStyle>;
  itemTextStyle?: StyleProp<TextStyle>;
};

type WheelProps = PickerRowStyles & {
  ref?: Ref<SnapScrollerHandle>;
  /** Accessibility label of the wheel. */
  name: string;
  labels: string[];
  /** Index of the selected row, or -1 for none. */
  index: number;
  height: number;
  rowHeight: number;
  onChoose: (index: number) => void;
};

/**
 * Number of rows rendered on either side of the centered row. This is enough for the fastest swipe and keeps long lists
 * fast.
 */
const rowsAround = 20;

/** Scrollable column of rows that always stops with one row in its center. */
export function Wheel({ ref, name, labels, index, height, rowHeight, onChoose, ...rowStyles }: WheelProps) {
  const scroller = useRef<SnapScrollerHandle>(null);
  const [passing, setPassing] = useState<number>();

  const centre = Math.min(passing ?? Math.max(0, index), labels.length - 1);
  const first = Math.max(0, centre - rowsAround);
  useImperativeHandle(ref, () => scroller.current as SnapScrollerHandle, []);
  const press = (row: number) => scroller.current?.moveTo(row);

  return (
    <View style={styles.wheel}>
      <SnapScroller
        ref={scroller}
        role="spinbutton"
        aria-label={name}
        aria-valuenow={centre}
        aria-valuetext={labels[centre]}
        size={height}
        step={rowHeight}
        count={labels.length}
        index={Math.max(0, index)}
        onPass={setPassing}
        onRest={row => {
          setPassing(undefined);
          onChoose(row);
        }}
      >
        {labels.slice(first, centre + rowsAround + 1).map((label, offset) => (
          <Row
            {...rowStyles}
            key={first + offset}
            row={first + offset}
            label={label}
            top={(height - rowHeight) / 2 + (first + offset) * rowHeight}
            height={rowHeight}
            distance={Math.min(Math.abs(first + offset - centre), 3)}
            onPress={press}
          />
        ))}
      </SnapScroller>
    </View>
  );
}

type RowProps = PickerRowStyles & {
  row: number;
  label: string;
  top: number;
  height: number;
  /** Distance from the centered row, in rows. The style is the same for distances of three and more. */
  distance: number;
  onPress: (row: number) => void;
};

// Memoized, since only the rows near the center change while the wheel is moving.
const Row = memo(function Row({
  row,
  label,
  top,
  height,
  distance,
  itemContainerStyle,
  itemTextStyle,
  onPress,
}: RowProps) {
  // All rows share one action, since each press moves the next row to the same spot, where users tap again.
  const press = useAccidentalPressFilter(() => onPress(row), 'move wheel');

  return (
    <Pressable
      tabIndex={-1}
      style={[styles.row, { opacity: Math.max(0.3, 1 - 0.3 * distance) }, itemContainerStyle, { top, height }]}
      onPress={press}
    >
      <Text numberOfLines={1} style={[styles.label, distance === 0 && styles.centred, itemTextStyle]}>
        {label}
      </Text>
    </Pressable>
  );
});

const styles = StyleSheet.create({
  wheel: { flex: 1 },
  row: { position: 'absolute', left: 0, right: 0, alignItems: 'center', justifyContent: 'center' },
  label: { fontSize: 16, textAlign: 'center', color: Palette.Text.Primary },
  centred: { fontWeight: 'bold' },
});
