import { type CSSProperties, useEffectEvent, useImperativeHandle, useLayoutEffect, useRef, useState } from 'react';
import { driveScroller } from './driveScroller';
import type { SnapScrollerProps } from './snapScrollerProps';

/** Stops of a pager on either side of the open page: more than can be swiped before it comes to rest. */
const pagesInReach = 5;

/** Scrolls from stop to stop and never rests between two. */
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
  const driver = useRef<ReturnType<typeof driveScroller>>(undefined);
  const [rests, setRests] = useState(0);

  const pass = useEffectEvent(onPass);
  const rest = useEffectEvent((stop: number) => {
    onRest(stop);
    setRests(before => before + 1);
  });
  useLayoutEffect(() => {
    if (!frame.current) return;
    const driven = driveScroller(frame.current, {
      horizontal,
      step,
      paging,
      onPass: stop => pass(stop),
      onRest: stop => rest(stop),
    });
    driver.current = driven;
    return driven.detach;
  }, [horizontal, step, paging]);

  // After each rest too: the owner may have kept its own stop.
  // biome-ignore lint/correctness/useExhaustiveDependencies: the rests are counted for this effect
  useLayoutEffect(() => driver.current?.standAt(index, count), [index, step, count, rests]);

  useImperativeHandle(
    ref,
    () => ({ moveTo: stop => driver.current?.glideTo(stop), settle: () => driver.current?.settle() }),
    [],
  );

  const [side, start] = horizontal ? (['width', 'left'] as const) : (['height', 'top'] as const);
  const firstStop = paging ? Math.max(0, index - pagesInReach) : 0;
  const lastStop = paging ? Math.min(count - 1, index + pagesInReach) : count - 1;
  const stops = Array.from({ length: lastStop - firstStop + 1 }, (_, offset) => firstStop + offset);

  return (
    <div
      {...attributes}
      ref={frame}
      // biome-ignore lint/a11y/noNoninteractiveTabindex: it scrolls by keys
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
  // Apart from the content, which is laid out anew with every stop passed.
  stops: { position: 'absolute', inset: 0, contain: 'strict' },
  stop: { position: 'absolute', width: 1, height: 1, scrollSnapAlign: 'start' },
  page: { position: 'absolute', width: 1, height: 1, scrollSnapAlign: 'start', scrollSnapStop: 'always' },
} satisfies Record<string, CSSProperties>;
