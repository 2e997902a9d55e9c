import { useInSight } from '@pelloq/hooks';
import { useEntries } from '@pelloq/ui-kit/loading';
import { useEffect, useEffectEvent, useState } from 'react';

/** Returns a function that reopens the form with these values, or nothing if there was nothing to enter. */
export type Reopen<Values extends unknown[]> = (...values: Values) => (() => void) | undefined;

/** Reopens a form with its values after its submission failed, once the user is back on the screen. */
export function useRestoreForm<Values extends unknown[]>(reopen?: Reopen<Values>) {
  // Kept from the submission until it has succeeded or the form has been reopened.
  const [submitted, setSubmitted] = useState<{ values: Values; hasFailed: boolean }>();
  const hasForm = submitted !== undefined && reopen?.(...submitted.values) !== undefined;
  useEntries(hasForm);

  const isInSight = useInSight();
  const restore = useEffectEvent(() => {
    setSubmitted(undefined);
    if (submitted) reopen?.(...submitted.values)?.();
  });
  const hasFailed = submitted?.hasFailed;
  useEffect(() => {
    if (hasFailed && isInSight) restore();
  }, [hasFailed, isInSight]);

  return {
    /** Whether a form has been submitted whose values would be lost with the screen. */
    hasForm,
    start: (values: Values) => setSubmitted({ values, hasFailed: false }),
    end: (values: Values, hasSucceeded: boolean) =>
      setSubmitted(hasSucceeded ? undefined : { values, hasFailed: true }),
  };
}
