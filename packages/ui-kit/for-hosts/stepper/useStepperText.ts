import { useState } from 'react';
import { fitsPlaces, formatNumber, isSameNumber } from './numberText';

export type StepperRules = {
  /** The number held by the owner; null counts as 0. A text, as `onChange` reports it, is read as a number. */
  value?: number | string | null;
  step?: number;
  min?: number;
  max?: number;
  /** How many decimals a number may have; fixed when the stepper is first drawn. */
  radix?: number;
  /** No decimals, whatever `radix` says. */
  integer?: boolean;
  /** Pulls a typed number that leaves the range back to its nearer end. */
  autoFixed?: boolean;
  /** Shows only `value`, never what was typed. */
  hookShowValue?: boolean;
  onChange?: (text: string) => void;
  /** Called for every accepted text, also where `hookShouldCallOnChange` keeps `onChange` from it. */
  onTextInputChange?: (text: string) => void;
  onLessMin?: () => void;
  onOverMax?: () => void;
  /** Whether `onChange` is called; by default when the two texts are different numbers. */
  hookShouldCallOnChange?: (before: string, after: string) => boolean;
};

export function useStepperText({
  value = 0,
  step = 1,
  min = Number.MIN_SAFE_INTEGER,
  max = Number.MAX_SAFE_INTEGER,
  radix = 2,
  integer = false,
  autoFixed = true,
  hookShowValue = false,
  onChange,
  onTextInputChange,
  onLessMin,
  onOverMax,
  hookShouldCallOnChange = (before, after) => !isSameNumber(before, after),
}: StepperRules) {
  const [places] = useState(integer ? 0 : radix);
  const [text, setText] = useState(() => formatNumber(value, places));
  const [followedValue, setFollowedValue] = useState(value);
  if (!Object.is(value, followedValue)) {
    setFollowedValue(value);
    if (!isSameNumber(text, value)) setText(formatNumber(value, places));
  }

  function accept(typed: string) {
    if (typed === '-') {
      setText(typed);
      onTextInputChange?.(typed);
      onChange?.(typed);
      return;
    }
    if (Number.isNaN(Number(typed)) || !fitsPlaces(typed, places)) return;

    const next = autoFixed ? fitRange(typed) : typed;
    if (next === text) return;
    setText(next);
    onTextInputChange?.(next);
    if (hookShouldCallOnChange(text, next)) onChange?.(next);
  }

  function fitRange(typed: string) {
    if (Number(typed) > max) {
      onOverMax?.();
      return formatNumber(max, places);
    }
    if (Number(typed) < min) {
      onLessMin?.();
      return formatNumber(min, places);
    }
    return typed;
  }

  function shownText() {
    if (hookShowValue && value === null) return '';
    return !hookShowValue && isSameNumber(text, value) ? text : formatNumber(value, places);
  }

  const current = Number(text) || 0;

  return {
    text: shownText(),
    isAtMin: Number(value) <= min,
    isAtMax: Number(value) >= max,
    accept,
    decrease() {
      const next = current - step;
      if (next <= min - step) onLessMin?.();
      else accept(formatNumber(Math.max(next, min), places));
    },
    increase() {
      const next = current + step;
      if (next >= max + step) onOverMax?.();
      else accept(formatNumber(Math.min(next, max), places));
    },
  };
}
