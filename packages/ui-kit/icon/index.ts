export { Glyph } from './glyph';
export type { GlyphProps } from './glyphProps';
export { Icon, Icon as IconFont, type IconName, type IconProps } from './Icon';
