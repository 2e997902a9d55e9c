export { guardProps } from './guard';
export { holdPresses, useHeldPresses } from './hold';
