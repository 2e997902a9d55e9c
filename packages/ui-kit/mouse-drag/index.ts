export { ignoreClick } from './ignoreClick';
export { useMouseDrag } from './useMouseDrag';
