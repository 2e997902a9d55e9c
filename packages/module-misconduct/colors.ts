import { colorsWith } from '@pelloq/look';

export const Colors = colorsWith('#FF7700');
