import type { SvgProps } from 'react-native-svg';
// Imports single files, since the package's index would load the whole library at startup.
import Path from 'react-native-svg/src/elements/Path';
import Svg from 'react-native-svg/src/elements/Svg';
import { defaultIconViewBox, type GlyphProps } from './glyphProps';

export function Glyph({ path, size, color, viewBox = defaultIconViewBox, ...props }: GlyphProps) {
  return (
    <Svg {...(props as SvgProps)} width={size} height={size} viewBox={viewBox}>
      <Path d={path} fill={color} />
    </Svg>
  );
}
