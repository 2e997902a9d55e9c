import { View, type ViewProps } from 'react-native';
import { backgroundImage } from './backgroundImage';

export type GradientProps = ViewProps & {
  colors: readonly string[];
  /** Where each colour stands, from 0 to 1; evenly spread by default. */
  locations?: readonly number[];
  /** From left to right, or from top to bottom. */
  direction?: 'horizontal' | 'vertical';
};

/** A view whose ground runs from colour to colour. */
export function Gradient({ colors, locations, direction = 'horizontal', style, ...view }: GradientProps) {
  const side = direction === 'horizontal' ? 'right' : 'bottom';
  const stops = colors.map((color, index) => (locations ? `${color} ${locations[index] * 100}%` : color));

  return <View {...view} style={[backgroundImage(`linear-gradient(to ${side}, ${stops.join(', ')})`), style]} />;
}
