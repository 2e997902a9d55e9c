export type { ElementEnv, ElementProps, ElementStyle } from './element';
export { elements } from './registry';
