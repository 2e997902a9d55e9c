import { useEffect, useRef } from 'react';
import { type SwipeableHandle, SwipeableView, type SwipeableViewProps } from './SwipeableView';
import type { SwipeCellControllerRecord } from './SwipeCellController';

export type SwipeCellProps = Omit<SwipeableViewProps, 'ref'> & { controller: SwipeCellControllerRecord };

/** A row with action buttons beside it. Its own properties win over those of the controller. */
export function SwipeCell({ controller, ...props }: SwipeCellProps) {
  const { leftButtons, rightButtons, children, setHolder } = controller;
  const row = useRef<SwipeableHandle>(null);

  useEffect(() => setHolder(row.current ?? undefined), [setHolder]);

  return (
    <SwipeableView ref={row} leftButtons={leftButtons} rightButtons={rightButtons} {...props}>
      {props.children ?? children}
    </SwipeableView>
  );
}
