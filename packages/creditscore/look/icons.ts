/*
 * Creates the icon font component; its permitted icon names are the glyph map's keys.
 */
import { createIconSet } from '@pelloq/look/icons';
import { creditscoreGlyphs } from './creditscoreGlyphs';

export type CreditscoreIconName = keyof typeof creditscoreGlyphs;

export const CreditscoreIconFont = createIconSet(creditscoreGlyphs);
