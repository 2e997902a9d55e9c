export { PressBlocker } from './PressBlocker';
export { useAccidentalPressFilter } from './useAccidentalPressFilter';
