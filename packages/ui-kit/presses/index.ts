export { guardProps } from './guard';
export { holdPresses, useHeldChanges, useHeldPresses, useOwnPress } from './hold';
