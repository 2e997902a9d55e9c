import { useState } from 'react';

/** Returns the value, or the previous one while it is undefined. This keeps data on the screen when a reload fails. */
export function useLastDefinedValue<Value>(value: Value | undefined) {
  const [last, setLast] = useState(value);
  if (value !== undefined && value !== last) setLast(value);
  return value ?? last;
}
