import { createIconSet } from '@pelloq/business/icons';
import { creditscoreGlyphs } from './creditscoreGlyphs';

export type CreditscoreIconName = keyof typeof creditscoreGlyphs;

export const CreditscoreIconFont = createIconSet(creditscoreGlyphs);
