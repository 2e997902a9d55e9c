export { AppURL } from './addresses';
export * from './keys';
