/*
 * Builds two single-color icon components from glyph maps and exports them together with the maps,
 * the factory and the multicolored icon.
 */
import { createIconSet } from './createIconSet';
import { leaseGlyphMap } from './leaseGlyphMap';
import { tandrelIconGlyphMap } from './tandrelIconGlyphMap';

export const LeaseIcon = createIconSet(leaseGlyphMap);
export const TandrelIcon = createIconSet(tandrelIconGlyphMap);

export { createIconSet, type IconSetProps } from './createIconSet';
export { MulticolorIcon, type MulticolorIconProps } from './MulticolorIcon';
export { leaseGlyphMap, tandrelIconGlyphMap };
