export { countDown } from './countDown';
export * from './date';
