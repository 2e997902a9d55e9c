import { useSkipFirst } from '@pelloq/hooks';
import type { Dayjs } from 'dayjs';
import { useState } from 'react';
import { Toast } from '../../toast';
import { type Period, pressDays, pressPeriod } from './choice';
import type { DayRole } from './DayCell';
import { dayText, parseDate, sameDate } from './days';

export type ChoiceMode = 'single' | 'range' | 'multiple';

export type ChoiceOptions = {
  /** Days chosen at first, as "yyyy-MM-dd", like all days handed in and out as text. */
  selectedDays?: string[];
  /** First and last day of the range; later ones replace it. */
  periodDay?: string[];
  /** Most days from the start of a range to its end, and what to say beyond. */
  rangeMaxRange?: number;
  rangeRangePrompt?: string;
  /** Whether a press before the start turns the range round. */
  canReverse?: boolean;
  /** Most days of a multiple choice, and what to say beyond. */
  multipleMaxRange?: number;
  multipleRangePrompt?: string;
  onDayPress?: (day: Dayjs) => void;
  onPeriodPress?: (start?: string, end?: string) => void;
  onMultiplePress?: (days: string[]) => void;
};

/**
 * The days chosen so far, in every mode. `reference` is a date of the month page in question, in which it stands for
 * the choice until one is made.
 */
export function useChoice(mode: ChoiceMode, firstDate: Dayjs, reportsAtOnce: boolean, options: ChoiceOptions) {
  const [day, setDay] = useState(firstDate);
  const [period, setPeriod] = useState<Period>(() => periodOf(options.periodDay) ?? {});
  const [days, setDays] = useState(options.selectedDays?.length ? options.selectedDays : undefined);

  useSkipFirst(() => {
    const next = periodOf(options.periodDay);
    if (next) setPeriod(next);
  }, [options.periodDay?.join()]);

  function pressInRange(pressed: Dayjs, reference: Dayjs) {
    const { canReverse = true, rangeMaxRange, rangeRangePrompt } = options;
    const next = pressPeriod(period, pressed, { reference, canReverse, maxDays: rangeMaxRange });
    if (next === 'tooLong') {
      Toast.fail(rangeRangePrompt ?? `最多选择${rangeMaxRange}天`);
      return;
    }
    setPeriod(next);
    if (reportsAtOnce && next !== period && next.end) reportPeriod(next);
  }

  function pressOneOfMany(pressed: Dayjs) {
    const { multipleMaxRange, multipleRangePrompt } = options;
    const next = pressDays(days ?? [], dayText(pressed), multipleMaxRange);
    if (next === 'tooMany') Toast.fail(multipleRangePrompt ?? `最多选择${multipleMaxRange}天`);
    else setDays(next);
  }

  const reportPeriod = ({ start, end }: Period) =>
    options.onPeriodPress?.(start && dayText(start), end && dayText(end));

  return {
    press(pressed: Dayjs, reference: Dayjs) {
      if (mode === 'range') return pressInRange(pressed, reference);
      if (mode === 'multiple') return pressOneOfMany(pressed);
      setDay(pressed);
      if (reportsAtOnce) options.onDayPress?.(pressed);
    },

    roleOf(other: Dayjs, reference: Dayjs): DayRole {
      if (mode === 'range') return roleInPeriod(other, { start: reference, ...period });
      const isChosen = mode === 'multiple' ? days?.includes(dayText(other)) : sameDate(other, day);
      const standsIn = mode === 'multiple' && !days && sameDate(other, reference);
      return isChosen || standsIn ? 'chosen' : undefined;
    },

    /** Hands over what is chosen for `type`, which need not be the mode on show. */
    confirm(type: ChoiceMode) {
      if (type === 'range') reportPeriod(period);
      else if (type === 'multiple') options.onMultiplePress?.(days ?? []);
      else options.onDayPress?.(day);
    },
  };
}

function periodOf(periodDay?: string[]): Period | undefined {
  return periodDay?.length === 2 ? { start: parseDate(periodDay[0]), end: parseDate(periodDay[1]) } : undefined;
}

function roleInPeriod(day: Dayjs, { start, end }: Period): DayRole {
  if (start && sameDate(day, start)) return 'start';
  if (end && sameDate(day, end)) return 'end';
  return start && end && day.isAfter(start) && day.isBefore(end) ? 'between' : undefined;
}
