export { useMouseDrag } from './useMouseDrag';
