/** Separate entry point for code that runs at startup. It doesn't load the theme with the colors of all components. */
export { Palette } from './theme/palette';
