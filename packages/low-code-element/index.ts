export type { ElementEnv, ElementProps } from './element';
export { elements } from './registry';
