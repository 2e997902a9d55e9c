import { colorsWith } from '@pelloq/business/look';

export const Colors = colorsWith('#FF7700');
