export { guardProps } from './guard';
export { HeldCover, TabsCover, useHeldPlace } from './HeldCover';
export { holdPresses, UNTIL_READ, useHeldChanges, useHeldPage, useHeldPresses, useHeldRemoval } from './hold';
