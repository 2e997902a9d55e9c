import type { ReactNode, Ref } from 'react';
import type { ViewProps } from 'react-native';

export type SnapScrollerProps = Pick<ViewProps, 'role' | 'aria-label' | 'aria-valuenow' | 'aria-valuetext'> & {
  ref?: Ref<SnapScrollerHandle>;
  horizontal?: boolean;
  /** Visible length along the axis. */
  size: number;
  /** Distance from one stop to the next. */
  step: number;
  count: number;
  /** The stop to stand at while nobody scrolls. */
  index: number;
  /** Goes one stop at a time, however hard the swipe. */
  paging?: boolean;
  /** Tells the nearest stop, whenever it changes under way. */
  onPass: (index: number) => void;
  onRest: (index: number) => void;
  /** Placed absolutely: what belongs to a stop stands `step` times its index from the start. */
  children: ReactNode;
};

export type SnapScrollerHandle = {
  /** Scrolls there as the user would: the stops on the way are told, and the rest at its end. */
  moveTo: (index: number) => void;
  /** Ends a scroll at once: where it was sent, or at the stop that it is passing. */
  settle: () => void;
};
