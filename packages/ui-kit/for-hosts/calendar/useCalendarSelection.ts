import { useSkipFirst } from '@pelloq/hooks';
import type { Dayjs } from 'dayjs';
import { useState } from 'react';
import { Toast } from '../../toast';
import type { DayRole } from './DayCell';
import { formatDay, parseDate, sameDate } from './days';
import { getPeriodAfterPress, type Period, toggleDay } from './selection';

export type CalendarSelectionMode = 'single' | 'range' | 'multiple';

export type CalendarSelectionOptions = {
  /** Initially selected days, as "yyyy-MM-dd". */
  selectedDays?: string[];
  /** First and last day of the selected range, as "yyyy-MM-dd". New values replace the user's selection. */
  periodDay?: string[];
  /** Maximum number of days between the start and the end of a range. */
  rangeMaxRange?: number;
  /** Toast shown when a range exceeds `rangeMaxRange`. */
  rangeRangePrompt?: string;
  /** Whether a press on a day before the start selects the range from that day to the start. */
  canReverse?: boolean;
  /** Maximum number of selected days in "multiple" mode. */
  multipleMaxRange?: number;
  /** Toast shown when more than `multipleMaxRange` days are selected. */
  multipleRangePrompt?: string;
  onDayPress?: (day: Dayjs) => void;
  onPeriodPress?: (start?: string, end?: string) => void;
  onMultiplePress?: (days: string[]) => void;
};

/**
 * Manages the selected days in all modes of the calendar. In "range" and "multiple" mode, the `reference` date of the
 * visible month counts as selected until the user selects a day.
 */
export function useCalendarSelection(
  mode: CalendarSelectionMode,
  firstDate: Dayjs,
  reportsImmediately: boolean,
  options: CalendarSelectionOptions,
) {
  const [day, setDay] = useState(firstDate);
  const [period, setPeriod] = useState<Period>(() => parsePeriod(options.periodDay) ?? {});
  const [days, setDays] = useState(options.selectedDays?.length ? options.selectedDays : undefined);

  useSkipFirst(() => {
    const next = parsePeriod(options.periodDay);
    if (next) setPeriod(next);
  }, [options.periodDay?.join()]);

  function pressInRange(pressed: Dayjs, reference: Dayjs) {
    const { canReverse = true, rangeMaxRange, rangeRangePrompt } = options;
    const next = getPeriodAfterPress(period, pressed, { reference, canReverse, maxDays: rangeMaxRange });
    if (next === 'tooLong') {
      Toast.fail(rangeRangePrompt ?? `最多选择${rangeMaxRange}天`);
      return;
    }
    setPeriod(next);
    if (reportsImmediately && next !== period && next.end) reportPeriod(next);
  }

  function pressOneOfMany(pressed: Dayjs) {
    const { multipleMaxRange, multipleRangePrompt } = options;
    const next = toggleDay(days ?? [], formatDay(pressed), multipleMaxRange);
    if (next === 'tooMany') Toast.fail(multipleRangePrompt ?? `最多选择${multipleMaxRange}天`);
    else setDays(next);
  }

  const reportPeriod = ({ start, end }: Period) =>
    options.onPeriodPress?.(start && formatDay(start), end && formatDay(end));

  return {
    press(pressed: Dayjs, reference: Dayjs) {
      if (mode === 'range') return pressInRange(pressed, reference);
      if (mode === 'multiple') return pressOneOfMany(pressed);
      setDay(pressed);
      if (reportsImmediately) options.onDayPress?.(pressed);
    },

    getRole(other: Dayjs, reference: Dayjs): DayRole {
      if (mode === 'range') return getRoleInPeriod(other, { start: reference, ...period });
      const isChosen = mode === 'multiple' ? days?.includes(formatDay(other)) : sameDate(other, day);
      const isDefault = mode === 'multiple' && !days && sameDate(other, reference);
      return isChosen || isDefault ? 'chosen' : undefined;
    },

    /** Reports the selection for `type`, which may differ from the current mode. */
    confirm(type: CalendarSelectionMode) {
      if (type === 'range') reportPeriod(period);
      else if (type === 'multiple') options.onMultiplePress?.(days ?? []);
      else options.onDayPress?.(day);
    },
  };
}

function parsePeriod(periodDay?: string[]): Period | undefined {
  return periodDay?.length === 2 ? { start: parseDate(periodDay[0]), end: parseDate(periodDay[1]) } : undefined;
}

function getRoleInPeriod(day: Dayjs, { start, end }: Period): DayRole {
  if (start && sameDate(day, start)) return 'start';
  if (end && sameDate(day, end)) return 'end';
  return start && end && day.isAfter(start) && day.isBefore(end) ? 'between' : undefined;
}
