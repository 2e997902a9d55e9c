export { noteMissedTap } from './isAccidental';
export { PressBlocker } from './PressBlocker';
export { useAccidentalPressFilter } from './useAccidentalPressFilter';
