/*
 * Builds the package's icon component from its own glyph table.
 */
import { createIconSet } from '@pelloq/business/icons';
import { creditscoreGlyphs } from './creditscoreGlyphs';

export const CreditscoreIconFont = createIconSet(creditscoreGlyphs);
