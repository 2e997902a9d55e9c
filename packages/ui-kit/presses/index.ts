export { guardProps } from './guard';
export { HeldCover, useHeldPlace } from './HeldCover';
export { holdPresses, useHeldChanges, useHeldPresses, useHeldRemoval } from './hold';
