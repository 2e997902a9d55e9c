import { View } from 'react-native';
import { defaultIconViewBox, type GlyphProps } from './glyphProps';

/** Renders a plain SVG element. This keeps react-native-svg out of the initial browser bundle. */
export function Glyph({ path, size, color, viewBox = defaultIconViewBox, style, ...props }: GlyphProps) {
  return (
    <View {...props} style={[{ width: size, height: size }, style]}>
      <svg width={size} height={size} viewBox={viewBox} aria-hidden="true">
        <path d={path} fill={color} />
      </svg>
    </View>
  );
}
