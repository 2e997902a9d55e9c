/** Apart from the theme, whose colours of all components the start of the app does without. */
export { Palette } from './theme/palette';
