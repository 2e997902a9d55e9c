export type { ElementEnv, ElementProps, ElementStyle } from './element';
export { EnableSelect, InputType } from './enums';
export { elements } from './registry';
export type { PageElement } from './wrapElement';
