import { useStable } from '@pelloq/hooks';
import { useEffect, useRef } from 'react';

type Geometry = { visible: number; content: number; offset: number };

/** How much of the screen may be left below it, for the end to count as near. */
const NEAR = 0.2;

/** A change of length is reported within this time, in milliseconds. One that has stayed the same never is. */
const REPORTED = 100;

/**
 * Calls `onNear` whenever a list is scrolled or has new rows and its end is near. The platform's own `onEndReached` comes
 * once for each length of the content: a page that was asked for too early, or didn't fill the screen, would be the last.
 */
export function useEndOfList(data: ArrayLike<unknown> | null | undefined, onNear: () => void) {
  const rows = data?.length ?? 0;
  const geometry = useRef<Geometry>({ visible: 0, content: 0, offset: 0 });
  // Rows are drawn by and by; until the last one is there, the end only seems near.
  const drawnRows = useRef(0);

  const look = useStable((change: Partial<Geometry>) => {
    geometry.current = { ...geometry.current, ...change };
    const { visible, content, offset } = geometry.current;
    // Without rows of its own, such as when all of them have been chosen, a list still has what stands above it.
    const isComplete = rows === 0 || drawnRows.current === rows;
    if (isComplete && visible > 0 && content > 0 && content - offset - visible <= visible * NEAR) onNear();
  });

  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const lookSoon = useStable(() => {
    clearTimeout(timer.current);
    timer.current = setTimeout(look, REPORTED, {});
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: other rows may be as long as those before
  useEffect(() => {
    lookSoon();
    return () => clearTimeout(timer.current);
  }, [data]);

  return {
    look,
    /** Called with the place of the last row, once that has been drawn. */
    onLastDrawn: useStable((index: number) => {
      drawnRows.current = index + 1;
      lookSoon();
    }),
  };
}
