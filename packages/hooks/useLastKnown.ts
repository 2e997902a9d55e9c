import { useState } from 'react';

/** The value, or the last one that there was: a reload that fails takes nothing away. */
export function useLastKnown<Value>(value: Value | undefined) {
  const [known, setKnown] = useState(value);
  if (value !== undefined && value !== known) setKnown(value);
  return value ?? known;
}
