export { guardProps } from './guard';
export { HeldCover, OpeningCover, TabsCover, useHeldPlace } from './HeldCover';
export { holdPresses, useHeldChanges, useHeldPage, useHeldPresses, useHeldRemoval } from './hold';
