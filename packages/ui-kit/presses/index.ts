export { guardProps } from './guard';
export { holdPresses, useHeldChanges, useHeldPresses, useHeldRemoval } from './hold';
