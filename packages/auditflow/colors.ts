import { createColorPalette } from '@pelloq/look';

export const Colors = {
  ...createColorPalette('#1A72FF'),
  WaitingBoxColor: '#323232',
} as const;
