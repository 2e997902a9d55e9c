import type { SvgProps } from 'react-native-svg';
// The library's index would run all of it at the start.
import Path from 'react-native-svg/src/elements/Path';
import Svg from 'react-native-svg/src/elements/Svg';
import { defaultViewBox, type GlyphProps } from './glyphProps';

export function Glyph({ path, size, color, viewBox = defaultViewBox, ...props }: GlyphProps) {
  return (
    <Svg {...(props as SvgProps)} width={size} height={size} viewBox={viewBox}>
      <Path d={path} fill={color} />
    </Svg>
  );
}
