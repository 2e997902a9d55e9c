export { guardProps } from './guard';
export { holdPresses, useHeldChanges, useHeldPresses } from './hold';
