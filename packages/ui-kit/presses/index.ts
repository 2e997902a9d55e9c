export { markLastButtonAsCovered, markTapAsAccidental } from './isAccidentalPress';
export { PressBlocker } from './PressBlocker';
export { useAccidentalPressFilter } from './useAccidentalPressFilter';
