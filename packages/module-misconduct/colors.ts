/*
 * Creates the misconduct screens' color palette from their orange base color.
 */
import { createAppColors } from '@pelloq/look';

export const Colors = createAppColors('#FF7700');
