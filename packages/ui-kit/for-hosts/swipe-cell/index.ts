export { type SwipeableHandle, SwipeableView, type SwipeableViewProps } from './SwipeableView';
export { SwipeCell, type SwipeCellProps } from './SwipeCell';
export { type SwipeButton, SwipeCellController, TextSwipeCellController } from './SwipeCellController';
