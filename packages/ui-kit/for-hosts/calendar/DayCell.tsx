/*
 * Draws one square of a month page: the day's number, an optional caption and a dot. The caller
 * works out state, role and size and passes them in; the cell keeps no state of its own and turns
 * them into colors, corners and text. For the number's color, a role takes precedence over the
 * state.
 */
import type { Dayjs } from 'dayjs';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Text } from '../../text';
import { Touchable } from '../../touchable';
import { Colors } from './calendarStyles';
import { formatDay } from './days';

export enum DayState {
  normal = '',
  disable = 'disable',
  today = 'today',
}

/** Position of a day in the selection. */
export type DayRole = 'start' | 'end' | 'between' | 'chosen' | undefined;

export type DayCellProps = {
  day: Dayjs;
  /**
   * Affects only the number's color and text. A disabled day still calls `onPress`, so the caller
   * has to filter presses.
   */
  state: DayState;
  role: DayRole;
  /** Color of selected days. */
  color: string;
  backgroundColor: string;
  isGray: boolean;
  isMarked: boolean;
  /** Short captions below the first and the last day of a range. */
  tips: { start?: string; end?: string };
  style: StyleProp<ViewStyle>;
  onPress: () => void;
  onLongPress?: () => void;
};

export function DayCell({
  day,
  state,
  role,
  color,
  backgroundColor,
  isGray,
  isMarked,
  tips,
  style,
  onPress,
  onLongPress,
}: DayCellProps) {
  // A range of a single day gets the role 'start' from `useCalendarSelection`, so it shows only
  // the start caption.
  const tip = role === 'start' || role === 'end' ? tips[role] : undefined;
  const isFilled = role !== undefined && role !== 'between';

  function numberColor() {
    if (isFilled) return Colors.white;
    if (role === 'between') return color;
    return isGray || state === DayState.disable ? Colors.gray : Colors.black;
  }

  // Appending '20' adds a hex alpha of 32/255: '#1A72FF' becomes '#1A72FF20', about 13% opaque.
  // This needs `color` in six-digit hex; a color name or an `rgba()` value would give an invalid
  // color.
  return (
    <Touchable
      aria-label={formatDay(day)}
      aria-pressed={role !== undefined}
      style={[
        styles.day,
        { backgroundColor: isFilled ? color : role === 'between' ? `${color}20` : backgroundColor },
        style,
        role === 'start' && styles.start,
        role === 'end' && styles.end,
      ]}
      onPress={onPress}
      onLongPress={onLongPress}
    >
      <Text style={[styles.number, { color: numberColor() }]}>{state === DayState.today ? '今' : day.date()}</Text>
      {tip ? <Text style={styles.tip}>{tip}</Text> : null}
      {isMarked && <View style={styles.mark} />}
    </Touchable>
  );
}

const radius = 4;

const styles = StyleSheet.create({
  day: { alignItems: 'center', justifyContent: 'center' },
  start: { borderTopLeftRadius: radius, borderBottomLeftRadius: radius },
  end: { borderTopRightRadius: radius, borderBottomRightRadius: radius },
  number: { fontSize: 14, lineHeight: 17 },
  tip: { fontSize: 12, fontWeight: 'bold', color: Colors.white },
  mark: { position: 'absolute', bottom: 6, width: 4, height: 4, borderRadius: 2, backgroundColor: Colors.baseColor },
});
