export { type SwipeTab, SwipeTabs, type SwipeTabsProps } from './SwipeTabs';
