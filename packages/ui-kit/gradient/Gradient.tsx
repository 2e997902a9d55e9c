import { View, type ViewProps } from 'react-native';
import { toBackgroundImageStyle } from './backgroundImage';

export type GradientProps = ViewProps & {
  colors: readonly string[];
  /** Position of each color from 0 to 1. Evenly spaced by default. */
  locations?: readonly number[];
  direction?: 'horizontal' | 'vertical';
};

/** View with a linear gradient as its background. */
export function Gradient({ colors, locations, direction = 'horizontal', style, ...view }: GradientProps) {
  const side = direction === 'horizontal' ? 'right' : 'bottom';
  const stops = colors.map((color, index) => (locations ? `${color} ${locations[index] * 100}%` : color));

  return <View {...view} style={[toBackgroundImageStyle(`linear-gradient(to ${side}, ${stops.join(', ')})`), style]} />;
}
