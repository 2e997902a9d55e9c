/**
 * Exports that only other apps use. `dates` and `formats` use the phone's time zone. For the services' dates, which are
 * in China's time zone, use `formatServerDate` of `@pelloq/look/date`.
 */
export { AreaSelect, type AreaSelectProps } from './area-select';
export * as browser from './browser';
export * from './car-number';
export * from './category-select';
export * as dates from './dates';
export * as encoding from './encoding';
export * from './enums';
export * as formats from './formats';
export * as navigation from './navigation';
export * as numbers from './numbers';
export * from './org-tree-select';
export * from './project-select';
export * as records from './records';
export * as rendering from './rendering';
export * as text from './text';
export * as timing from './timing';
export { type HttpQueryWrapOptions, useHttpQueryWrap } from './useHttpQueryWrap';
