export { emitter, type Subscription } from './emitter';
export { useEmitter } from './useEmitter';
