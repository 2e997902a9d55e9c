export type { ElementEnv, ElementProps, ElementStyle } from './element';
export { EnableSelect, InputType } from './enums';
export { pageElements } from './registry';
export type { PageElement } from './wrapElement';
