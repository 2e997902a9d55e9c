import type { ReactNode, Ref } from 'react';
import type { ViewProps } from 'react-native';

export type SnapScrollerProps = Pick<ViewProps, 'role' | 'aria-label' | 'aria-valuenow' | 'aria-valuetext'> & {
  ref?: Ref<SnapScrollerHandle>;
  horizontal?: boolean;
  /** Width of a horizontal scroll view, or height of a vertical one. */
  size: number;
  /** Distance between two snap points. */
  step: number;
  count: number;
  /** Index of the current snap point. */
  index: number;
  /** Moves by at most one snap point per swipe, however fast it is. */
  paging?: boolean;
  /** Called with the nearest snap point whenever it changes during a scroll. */
  onPass: (index: number) => void;
  /** Called with the final snap point after a scroll. */
  onRest: (index: number) => void;
  /** Absolutely positioned content. The element of each snap point has an offset of `step` times its index. */
  children: ReactNode;
};

export type SnapScrollerHandle = {
  /** Scrolls to a snap point with an animation. Calls `onPass` and `onRest` as if the user had scrolled. */
  moveTo: (index: number) => void;
  /** Ends a running scroll immediately, at its target or at the nearest snap point. */
  settle: () => void;
};
