export { jsonLike } from './jsonLike';
export { KeyValueStorage } from './storage';
export type * from './types';
export { useKeyValue } from './useKeyValue';
