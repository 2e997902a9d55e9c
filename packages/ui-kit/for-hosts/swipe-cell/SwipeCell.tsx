/*
 * Connects a controller to a swipeable row. Buttons and content come from the controller, and the
 * row's handle goes back to it for `getHolder()`.
 */
import { useEffect, useRef } from 'react';
import { type SwipeableHandle, SwipeableView, type SwipeableViewProps } from './SwipeableView';
import type { SwipeCellControllerRecord } from './SwipeCellController';

export type SwipeCellProps = Omit<SwipeableViewProps, 'ref'> & { controller: SwipeCellControllerRecord };

/** Row that reveals action buttons when swiped. Its own props override those of the controller. */
export function SwipeCell({ controller, ...props }: SwipeCellProps) {
  const { leftButtons, rightButtons, children, setHolder } = controller;
  const row = useRef<SwipeableHandle>(null);

  // Every controller has its own `setHolder`, so replacing the controller runs this again and
  // hands over the handle.
  useEffect(() => setHolder(row.current ?? undefined), [setHolder]);

  return (
    <SwipeableView ref={row} leftButtons={leftButtons} rightButtons={rightButtons} {...props}>
      {props.children ?? children}
    </SwipeableView>
  );
}
