import { Glyph, type GlyphProps } from '@pelloq/ui-kit/icon';

export type IconSetProps<Name extends string> = Omit<GlyphProps, 'path' | 'size' | 'color' | 'viewBox'> & {
  /** Name of the icon. Unknown names render nothing. */
  name: Name | (string & {});
  size?: number;
  color?: string;
};

/** Creates an icon component from a map of icon names to SVG paths. */
export function createIconSet<Name extends string>(glyphMap: Record<Name, string>) {
  return function GlyphIcon({ name, size = 18, color = '#333333', ...props }: IconSetProps<Name>) {
    if (!Object.hasOwn(glyphMap, name)) return null;
    return <Glyph {...props} path={glyphMap[name as Name]} size={size} color={color} />;
  };
}
