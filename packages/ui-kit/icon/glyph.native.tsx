import { Path, Svg, type SvgProps } from 'react-native-svg';
import { defaultViewBox, type GlyphProps } from './glyphProps';

export function Glyph({ path, size, color, viewBox = defaultViewBox, ...props }: GlyphProps) {
  return (
    <Svg {...(props as SvgProps)} width={size} height={size} viewBox={viewBox}>
      <Path d={path} fill={color} />
    </Svg>
  );
}
