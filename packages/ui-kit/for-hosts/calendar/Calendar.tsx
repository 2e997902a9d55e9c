/*
 * Shows a swipeable month calendar with weekday labels and an optional confirm button. `focus`
 * pairs a date with a page number, and `turn` moves both by the same number of months, whether the
 * pager or the ref handle asks for it. The pager requests pages by number, and each page derives
 * its month from its distance to `focus`. `useCalendarSelection` holds the selection: the pages
 * ask it for the role of each day and report presses to it, and the confirm button calls its
 * `confirm`.
 */
import dayjs from 'dayjs';
import { type Ref, useImperativeHandle, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useLocaleConsumer } from '../../locale';
import { Text } from '../../text';
import { CalendarLightTheme, useComponentColors } from '../../theme';
import { Touchable } from '../../touchable';
import { Colors, CommonStyle } from './calendarStyles';
import { type DateLike, parseDate } from './days';
import { MonthPage, type MonthPageProps } from './MonthPage';
import { initialMonthPage, MonthPager } from './MonthPager';
import {
  type CalendarSelectionMode,
  type CalendarSelectionOptions,
  useCalendarSelection,
} from './useCalendarSelection';

/**
 * Turns pages from outside. A year is a jump of 12 pages, and each call also triggers
 * `onShowMonthChange`.
 */
export type CalendarHandle = {
  pageToPreMonth: () => void;
  pageToNextMonth: () => void;
  pageToPreYear: () => void;
  pageToNextYear: () => void;
};

export type CalendarProps = MonthPageProps &
  CalendarSelectionOptions & {
    ref?: Ref<CalendarHandle>;
    type?: CalendarSelectionMode;
    /** Selects single days, whatever `type` is. The confirm button still reports the selection of `type`. */
    singleSelect?: boolean;
    /** Initially visible date. Defaults to today. */
    current?: DateLike;
    /** Whether to swipe between months horizontally instead of vertically. */
    horizontal?: boolean;
    /** Seven weekday labels, beginning with the first day of the week. */
    weekStrArray?: string[];
    showConfirm?: boolean;
    confirmText?: string;
    btnTextColor?: string;
    /** Called with a timestamp within the newly visible month, in milliseconds. */
    onShowMonthChange?: (month: number) => void;
  };

export function Calendar({
  ref,
  type = 'single',
  singleSelect = true,
  current,
  horizontal = true,
  weekStrArray,
  showConfirm = true,
  confirmText,
  btnTextColor,
  onShowMonthChange,
  ...options
}: CalendarProps) {
  const { componentLocal } = useLocaleConsumer('Calendar');
  const colors = useComponentColors('Calendar', { btnTextColor, containerBgColor: options.containerBgColor });
  const { width } = useWindowDimensions();
  // Read without being taken out of `options`, because the spread further down also passes them to
  // each month page.
  const { color = CalendarLightTheme.color, itemHeight = width, firstDay = false } = options;

  // `singleSelect` is true by default, so `type="multiple"` affects the selection on the pages
  // only together with `singleSelect={false}`.
  const mode = singleSelect ? 'single' : type;
  // The type "multiple" gets the button even with `showConfirm={false}`.
  const hasConfirm = showConfirm || type === 'multiple';
  // The initializer runs on the first render only, so a later change of `current` doesn't move the
  // calendar.
  const [focus, setFocus] = useState(() => ({ date: parseDate(current) ?? dayjs(), page: initialMonthPage }));
  const choice = useCalendarSelection(mode, focus.date, !hasConfirm, options);

  function turn(months: number) {
    // Day.js clamps the day to the length of the month: January 31 plus one month is the last day
    // of February. The date thus never skips a month and stays in step with the page number.
    const date = focus.date.add(months, 'month');
    setFocus({ date, page: focus.page + months });
    onShowMonthChange?.(date.valueOf());
  }

  // Without a dependency list, the handle is renewed after each render and `turn` sees the latest
  // `focus`. A handle kept from the first render would start from the initial month each time.
  useImperativeHandle(ref, () => ({
    pageToPreMonth: () => turn(-1),
    pageToNextMonth: () => turn(1),
    pageToPreYear: () => turn(-12),
    pageToNextYear: () => turn(12),
  }));

  const { sunday, monday, tuesday, wednesday, thursday, friday, saturday } = componentLocal;
  const weekdays = [monday, tuesday, wednesday, thursday, friday, saturday];
  // `firstDay` moves Sunday from the front to the end, so the week begins on Monday. These labels
  // are also used if `weekStrArray` doesn't have exactly seven entries.
  const ownWeekdays = firstDay ? [...weekdays, sunday] : [sunday, ...weekdays];

  return (
    <View style={{ backgroundColor: colors.containerBgColor }}>
      <View style={CommonStyle.weekNumberStyle}>
        {(weekStrArray?.length === 7 ? weekStrArray : ownWeekdays).map((label, index) => (
          <Text key={index} style={styles.weekday}>
            {label}
          </Text>
        ))}
      </View>
      <MonthPager
        horizontal={horizontal}
        width={width}
        height={itemHeight}
        index={focus.page}
        onTurn={page => turn(page - focus.page)}
        renderPage={page => {
          // With `focus` at page 100 in May, page 101 is June and page 99 is April. After a turn
          // to 101, `focus` is in June, so page 101 still shows June.
          const month = focus.date.add(page - focus.page, 'month');
          return (
            <MonthPage
              {...options}
              month={month}
              mode={mode}
              getRole={day => choice.getRole(day, month)}
              onPress={day => choice.press(day, month)}
            />
          );
        }}
      />
      {hasConfirm && (
        <Touchable style={[styles.confirm, { backgroundColor: color }]} onPress={() => choice.confirm(type)}>
          <Text style={[styles.confirmText, { color: colors.btnTextColor }]}>
            {confirmText ?? componentLocal.confirm}
          </Text>
        </Touchable>
      )}
    </View>
  );
}

/**
 * Each weekday label takes an equal seventh of the row.
 */
const styles = StyleSheet.create({
  weekday: { flex: 1, fontSize: 14, textAlign: 'center', color: Colors.black },
  confirm: { marginTop: 10, marginHorizontal: 50, paddingVertical: 10, borderRadius: 10 },
  confirmText: { fontWeight: '500', textAlign: 'center' },
});
