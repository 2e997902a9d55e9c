export { ignoreNextClick } from './ignoreNextClick';
export { useMouseDragScroll } from './useMouseDragScroll';
