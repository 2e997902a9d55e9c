export { createTypeCheckingJsonParser } from './createTypeCheckingJsonParser';
export { KeyValueStorage } from './storage';
export type * from './types';
export { useKeyValue } from './useKeyValue';
