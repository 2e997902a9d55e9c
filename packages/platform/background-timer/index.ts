export { startBackgroundTimer } from './backgroundTimer';
