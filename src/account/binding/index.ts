export { BindAccountScreen } from './BindAccountScreen';
