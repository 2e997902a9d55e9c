import { createAppColors } from '@pelloq/look';

export const Colors = createAppColors('#FF7700');

/** Colors of the premium membership: gold on a dark background. */
export const SolvatorColors = { gold: '#F5D7A8', dark: '#3B3A45', ground: ['#3B3A45', '#5B5564'] };
