import { useStableCallback } from '@pelloq/hooks';
import { useEffect, useRef } from 'react';

type Geometry = { visible: number; content: number; offset: number };

/** Maximum distance to the end of the list that counts as near, as a fraction of the list's visible height. */
const NEAR = 0.2;

/** Time in milliseconds within which a list reports a new content height. An unchanged height is never reported. */
const REPORTED = 100;

/**
 * Calls `onNear` when the end of the list is near, after scrolling and after new rows. `FlatList` only calls its own
 * `onEndReached` once per content height. If that call came too early or a page didn't fill the screen, no further page
 * would load.
 */
export function useLoadMoreAtEnd(data: ArrayLike<unknown> | null | undefined, onNear: () => void) {
  const rows = data?.length ?? 0;
  const geometry = useRef<Geometry>({ visible: 0, content: 0, offset: 0 });
  // Rows are rendered gradually. Until the last one has rendered, the list seems shorter than it is.
  const drawnRows = useRef(0);

  const look = useStableCallback((change: Partial<Geometry>) => {
    geometry.current = { ...geometry.current, ...change };
    const { visible, content, offset } = geometry.current;
    // Also checks lists without rows, since the caller may show all records in the header instead.
    const isComplete = rows === 0 || drawnRows.current === rows;
    if (isComplete && visible > 0 && content > 0 && content - offset - visible <= visible * NEAR) onNear();
  });

  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const lookSoon = useStableCallback(() => {
    clearTimeout(timer.current);
    timer.current = setTimeout(look, REPORTED, {});
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: new rows may have the same height as the old ones
  useEffect(() => {
    lookSoon();
    return () => clearTimeout(timer.current);
  }, [data]);

  return {
    look,
    /** Call this with the index of the last row after that row has rendered. */
    onLastDrawn: useStableCallback((index: number) => {
      drawnRows.current = index + 1;
      lookSoon();
    }),
  };
}
