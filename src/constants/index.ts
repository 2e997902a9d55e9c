export * from './keys';
export { AppURL } from './serviceUrls';
