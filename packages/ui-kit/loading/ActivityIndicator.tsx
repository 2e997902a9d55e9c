import { useId } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Defs, LinearGradient, Path, Stop, Svg } from 'react-native-svg';
import { useComponentColors } from '../theme';
import { RotateView } from './RotateView';

export type ActivityIndicatorProps = {
  size?: number;
  color?: string;
  style?: StyleProp<ViewStyle>;
};

export function ActivityIndicator({ size = 20, color: ownColor, style }: ActivityIndicatorProps) {
  const { color } = useComponentColors('ActivityIndicator', { color: ownColor });

  return (
    <RotateView size={size} duration={600} style={style}>
      <Arc size={size} color={color} />
    </RotateView>
  );
}

function Arc({ size, color }: { size: number; color: string }) {
  // In a browser gradient names belong to the whole page, and two spinners may differ in colour.
  const id = useId();
  const top = `${id}top`;
  const bottom = `${id}bottom`;

  return (
    <Svg width={size} height={size} viewBox="0 0 24 24" fill="none" strokeWidth={2}>
      <Defs>
        <LinearGradient id={top} x1="0%" y1="0%" x2="100%" y2="0%">
          <Stop offset="0%" stopColor={color} stopOpacity={0.5} />
          <Stop offset="100%" stopColor={color} stopOpacity={1} />
        </LinearGradient>
        <LinearGradient id={bottom} x1="0%" y1="0%" x2="100%" y2="0%">
          <Stop offset="0%" stopColor={color} stopOpacity={0.5} />
          <Stop offset="100%" stopColor={color} stopOpacity={0} />
        </LinearGradient>
      </Defs>
      <Path d="M 23 12 A 11 11 0 0 0 1 12" stroke={`url(#${top})`} />
      <Path d="M 1 12 A 11 11 0 0 0 12 23" stroke={`url(#${bottom})`} />
      <Path d="M 23 12 A 11 11 0 0 0 23 12" stroke={color} strokeLinecap="round" />
    </Svg>
  );
}
