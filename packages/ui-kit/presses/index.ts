export { guardProps } from './guard';
export { HeldCover, OpeningCover, TabsCover, useHeldPlace } from './HeldCover';
export { holdPresses, useHeldChanges, useHeldPresses, useHeldRemoval, useHeldScreens } from './hold';
