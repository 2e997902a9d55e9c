export { createJsonParser } from './createJsonParser';
export { KeyValueStorage } from './storage';
export type * from './types';
export { useKeyValue } from './useKeyValue';
