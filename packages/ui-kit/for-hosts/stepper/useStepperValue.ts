import { useState } from 'react';
import { formatWithMaxDecimals, hasAllowedDecimals, isSameNumber } from './numberText';

export type StepperRules = {
  /** Current value, controlled by the caller. null counts as 0. A string, as passed to `onChange`, is parsed. */
  value?: number | string | null;
  step?: number;
  min?: number;
  max?: number;
  /** Maximum number of decimals. Changes after mounting are ignored. */
  radix?: number;
  /** Allows only integers. Overrides `radix`. */
  integer?: boolean;
  /** Replaces a typed number outside the range with the nearest allowed one. */
  autoFixed?: boolean;
  /** Always shows `value`, even if the typed text differs. */
  hookShowValue?: boolean;
  onChange?: (text: string) => void;
  /** Called for every accepted input, even if `hookShouldCallOnChange` prevents the call of `onChange`. */
  onTextInputChange?: (text: string) => void;
  onLessMin?: () => void;
  onOverMax?: () => void;
  /** Decides whether `onChange` is called. By default it is called when the numeric value changes. */
  hookShouldCallOnChange?: (before: string, after: string) => boolean;
};

export function useStepperValue({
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
  const [text, setText] = useState(() => formatWithMaxDecimals(value, places));
  const [previousValue, setPreviousValue] = useState(value);
  if (!Object.is(value, previousValue)) {
    setPreviousValue(value);
    if (!isSameNumber(text, value)) setText(formatWithMaxDecimals(value, places));
  }

  function accept(typed: string) {
    if (typed === '-') {
      setText(typed);
      onTextInputChange?.(typed);
      onChange?.(typed);
      return;
    }
    if (Number.isNaN(Number(typed)) || !hasAllowedDecimals(typed, places)) return;

    const next = autoFixed ? limitToRange(typed) : typed;
    if (next === text) return;
    setText(next);
    onTextInputChange?.(next);
    if (hookShouldCallOnChange(text, next)) onChange?.(next);
  }

  function limitToRange(typed: string) {
    if (Number(typed) > max) {
      onOverMax?.();
      return formatWithMaxDecimals(max, places);
    }
    if (Number(typed) < min) {
      onLessMin?.();
      return formatWithMaxDecimals(min, places);
    }
    return typed;
  }

  function getVisibleText() {
    if (hookShowValue && value === null) return '';
    return !hookShowValue && isSameNumber(text, value) ? text : formatWithMaxDecimals(value, places);
  }

  const current = Number(text) || 0;

  return {
    text: getVisibleText(),
    isAtMin: Number(value) <= min,
    isAtMax: Number(value) >= max,
    accept,
    decrease() {
      const next = current - step;
      if (next <= min - step) onLessMin?.();
      else accept(formatWithMaxDecimals(Math.max(next, min), places));
    },
    increase() {
      const next = current + step;
      if (next >= max + step) onOverMax?.();
      else accept(formatWithMaxDecimals(Math.min(next, max), places));
    },
  };
}
