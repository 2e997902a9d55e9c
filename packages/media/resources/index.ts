export { useResourceUrl } from './useResourceUrl';
