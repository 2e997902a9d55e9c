import { type CSSProperties, useEffectEvent, useImperativeHandle, useLayoutEffect, useRef, useState } from 'react';
import { createSnapScrollDriver } from './createSnapScrollDriver';
import type { SnapScrollerProps } from './snapScrollerProps';

/**
 * Number of snap points rendered on either side of the current page. The user can't swipe past more pages in one
 * scroll.
 */
const pagesPerSide = 5;

/** Scroll view that always comes to rest at one of its evenly spaced snap points. */
export function SnapScroller({
  ref,
  horizontal = false,
  size,
  step,
  count,
  index,
  paging = false,
  onPass,
  onRest,
  children,
  ...attributes
}: SnapScrollerProps) {
  const frame = useRef<HTMLDivElement>(null);
  const driver = useRef<ReturnType<typeof createSnapScrollDriver>>(undefined);
  const [scrollCount, setScrollCount] = useState(0);

  const pass = useEffectEvent(onPass);
  const rest = useEffectEvent((stop: number) => {
    onRest(stop);
    setScrollCount(before => before + 1);
  });
  useLayoutEffect(() => {
    if (!frame.current) return;
    const newDriver = createSnapScrollDriver(frame.current, {
      horizontal,
      step,
      paging,
      onPass: stop => pass(stop),
      onRest: stop => rest(stop),
    });
    driver.current = newDriver;
    return newDriver.detach;
  }, [horizontal, step, paging]);

  // Scrolls to `index` when it changes. Also runs after each scroll by the user, to scroll back if the parent hasn't
  // accepted the new index.
  // biome-ignore lint/correctness/useExhaustiveDependencies: `scrollCount` only triggers the effect
  useLayoutEffect(() => driver.current?.jumpTo(index, count), [index, step, count, scrollCount]);

  useImperativeHandle(
    ref,
    () => ({ moveTo: stop => driver.current?.animateTo(stop), settle: () => driver.current?.settle() }),
    [],
  );

  const [side, start] = horizontal ? (['width', 'left'] as const) : (['height', 'top'] as const);
  const firstStop = paging ? Math.max(0, index - pagesPerSide) : 0;
  const lastStop = paging ? Math.min(count - 1, index + pagesPerSide) : count - 1;
  const stops = Array.from({ length: lastStop - firstStop + 1 }, (_, offset) => firstStop + offset);

  return (
    <div
      {...attributes}
      ref={frame}
      // biome-ignore lint/a11y/noNoninteractiveTabindex: the element can be scrolled with the keyboard
      tabIndex={0}
      style={{ ...styles.frame, ...(horizontal ? styles.horizontal : styles.vertical) }}
    >
      <div style={{ ...styles.content, [side]: size + Math.max(0, count - 1) * step }}>
        <div style={styles.stops}>
          {stops.map(stop => (
            <div key={stop} style={{ ...(paging ? styles.page : styles.stop), [start]: stop * step }} />
          ))}
        </div>
        {children}
      </div>
    </div>
  );
}

const styles = {
  frame: { flex: 1, minWidth: 0, minHeight: 0, scrollbarWidth: 'none', userSelect: 'none' },
  horizontal: { overflow: 'auto hidden', overscrollBehaviorX: 'contain' },
  vertical: { overflow: 'hidden auto', overscrollBehaviorY: 'contain' },
  content: { position: 'relative', minWidth: '100%', minHeight: '100%' },
  // The snap points have a container of their own, because the layout of `children` changes whenever the user scrolls
  // past one.
  stops: { position: 'absolute', inset: 0, contain: 'strict' },
  stop: { position: 'absolute', width: 1, height: 1, scrollSnapAlign: 'start' },
  page: { position: 'absolute', width: 1, height: 1, scrollSnapAlign: 'start', scrollSnapStop: 'always' },
} satisfies Record<string, CSSProperties>;
