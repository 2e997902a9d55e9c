export { WorkBenchScreen } from './WorkBenchScreen';
