/*
 * Extends the colors derived from one primary color with `WaitingBoxColor`.
 */
import { createAppColors } from '@pelloq/look';

export const Colors = {
  ...createAppColors('#1A72FF'),
  WaitingBoxColor: '#323232',
} as const;
