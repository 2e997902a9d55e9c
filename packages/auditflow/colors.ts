import { colorsWith } from '@pelloq/look';

export const Colors = {
  ...colorsWith('#1A72FF'),
  WaitingBoxColor: '#323232',
} as const;
