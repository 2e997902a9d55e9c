import { useIsVisible } from '@pelloq/hooks';
import { useMarkScreenEditedWhile } from '@pelloq/ui-kit/loading';
import { useEffect, useEffectEvent, useState } from 'react';

/** Returns a function that reopens the form with the given values, or undefined if there is nothing to restore. */
export type Reopen<Values extends unknown[]> = (...values: Values) => (() => void) | undefined;

/** Reopens a form with the entered values if its submission has failed. Waits until the user is back on the screen. */
export function useReopenFormAfterFailure<Values extends unknown[]>(reopen?: Reopen<Values>) {
  // The submitted values are kept until the submission has succeeded or the form has been reopened.
  const [submitted, setSubmitted] = useState<{ values: Values; hasFailed: boolean }>();
  const hasForm = submitted !== undefined && reopen?.(...submitted.values) !== undefined;
  useMarkScreenEditedWhile(hasForm);

  const isInSight = useIsVisible();
  const restore = useEffectEvent(() => {
    setSubmitted(undefined);
    if (submitted) reopen?.(...submitted.values)?.();
  });
  const hasFailed = submitted?.hasFailed;
  useEffect(() => {
    if (hasFailed && isInSight) restore();
  }, [hasFailed, isInSight]);

  return {
    /** Whether there are submitted values that would be lost if the screen closed. */
    hasForm,
    start: (values: Values) => setSubmitted({ values, hasFailed: false }),
    end: (values: Values, hasSucceeded: boolean) =>
      setSubmitted(hasSucceeded ? undefined : { values, hasFailed: true }),
  };
}
