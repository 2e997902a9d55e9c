import { View } from 'react-native';
import { defaultViewBox, type GlyphProps } from './glyphProps';

/** A plain svg element, which keeps react-native-svg out of the browser's start file. */
export function Glyph({ path, size, color, viewBox = defaultViewBox, style, ...props }: GlyphProps) {
  return (
    <View {...props} style={[{ width: size, height: size }, style]}>
      <svg width={size} height={size} viewBox={viewBox} aria-hidden="true">
        <path d={path} fill={color} />
      </svg>
    </View>
  );
}
