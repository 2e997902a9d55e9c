export { MyCollected } from './MyCollected';
