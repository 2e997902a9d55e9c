import dayjs, { type Dayjs } from 'dayjs';
import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Text } from '../../text';
import { CalendarLightTheme } from '../../theme';
import { Colors, CommonStyle, Dimissions, getDaySize } from './calendarStyles';
import { DayCell, type DayRole, DayState } from './DayCell';
import { type DateLike, formatDay, isDateNotInTheRange, page, parseDate, sameDate, sameMonth } from './days';
import type { CalendarSelectionMode } from './useCalendarSelection';

export type MonthPageProps = {
  minDate?: DateLike;
  maxDate?: DateLike;
  /** Days marked with a dot, as "yyyy-MM-dd". */
  marks?: string[];
  /** Hides the days of the previous and the next month. */
  hideExtraDays?: boolean;
  isWeekdayGray?: boolean;
  /** Renders the month's title. Called with a timestamp within the month, in milliseconds. */
  customHeader?: (month: number) => ReactNode;
  firstDay?: boolean;
  itemHeight?: number;
  color?: string;
  containerBgColor?: string;
  /** Short caption below the first day of a range. */
  startDateBottomTip?: string;
  /** Short caption below the last day of a range. */
  endDateBottomTip?: string;
  /** Whether to show the month's title. In "range" and "multiple" mode it is always shown. */
  showHeader?: boolean;
  /** Replaces the month's title. Ignored in "range" and "multiple" mode. */
  headerTitle?: ReactNode;
  /** Not called in "range" and "multiple" mode. */
  onDayLongPress?: (day: Dayjs) => void;
};

type MonthPageOwnProps = MonthPageProps & {
  /** Any date in the month to show. */
  month: Dayjs;
  mode: CalendarSelectionMode;
  getRole: (day: Dayjs) => DayRole;
  onPress: (day: Dayjs) => void;
};

const firstDate = dayjs(new Date(1970, 1, 1));
const lastDate = dayjs(new Date(2100, 1, 1));

export function MonthPage({ month, mode, getRole, onPress, ...look }: MonthPageOwnProps) {
  const { width } = useWindowDimensions();
  const isSingle = mode === 'single';
  const { showHeader = true, headerTitle, onDayLongPress }: MonthPageProps = isSingle ? look : {};
  const { itemHeight = width, color = CalendarLightTheme.color, hideExtraDays = isSingle } = look;
  // There are no gaps between the days of a range, which look like one bar.
  const hasGaps = mode !== 'range';
  const side = getDaySize(width, hasGaps);
  const earliest = parseDate(look.minDate) ?? firstDate;
  const latest = parseDate(look.maxDate) ?? lastDate;
  const days = page(month, look.firstDay ? 1 : 7);
  const weeks = Array.from({ length: days.length / 7 }, (_, week) => days.slice(week * 7, week * 7 + 7));
  const today = dayjs();

  function getState(day: Dayjs) {
    if (isDateNotInTheRange(earliest, latest, day) || !sameMonth(day, month)) return DayState.disable;
    return sameDate(day, today) ? DayState.today : DayState.normal;
  }

  const ifSelectable = (press: (day: Dayjs) => void, day: Dayjs) => () => {
    if (!isDateNotInTheRange(earliest, latest, day)) press(day);
  };

  return (
    <View
      style={[CommonStyle.container, { width, height: itemHeight }, !look.itemHeight && CommonStyle.monthPaddingBottom]}
    >
      {showHeader &&
        (look.customHeader ? (
          look.customHeader(month.valueOf())
        ) : (
          <View style={[styles.header, { paddingLeft: getDaySize(width, true) / 2 - 10 }]}>
            <Text style={styles.title}>{headerTitle ?? month.format('YYYY年MM月')}</Text>
          </View>
        ))}
      {weeks.map(week => (
        <View key={week[0].valueOf()} style={CommonStyle.week}>
          {week.map(day => (
            <View key={day.day()} style={CommonStyle.dayContainer}>
              {hideExtraDays && !sameMonth(day, month) ? null : (
                <DayCell
                  day={day}
                  state={getState(day)}
                  role={getRole(day)}
                  tips={{ start: look.startDateBottomTip, end: look.endDateBottomTip }}
                  color={color}
                  backgroundColor={look.containerBgColor ?? CalendarLightTheme.containerBgColor}
                  isGray={Boolean(look.isWeekdayGray) && day.day() % 6 === 0}
                  isMarked={Boolean(look.marks?.includes(formatDay(day)))}
                  style={[{ width: side, height: side }, hasGaps && styles.apart]}
                  onPress={ifSelectable(onPress, day)}
                  onLongPress={onDayLongPress && ifSelectable(onDayLongPress, day)}
                />
              )}
            </View>
          ))}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  header: { height: 45, justifyContent: 'center' },
  title: { fontSize: 14, fontWeight: 'bold', color: Colors.black },
  apart: { marginBottom: Dimissions.dayVerticalDivideWidth, borderRadius: 4 },
});
