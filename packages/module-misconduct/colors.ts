import { createColorPalette } from '@pelloq/look';

export const Colors = createColorPalette('#FF7700');
