/*
 * Draws a ring as SVG and lets RotateView turn it, one turn in 600 ms. The colour passes from the
 * props through the theme hook into drawRing, which writes it into the SVG text. While mounted,
 * the component also counts as a spinner of the surrounding boundary.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { SvgPicture } from '../picture';
import { ActivityIndicatorLightTheme } from '../theme/colors/basics';
import { useComponentColorsWithDefaults } from '../theme/useComponentColorsWithDefaults';
import { RotateView } from './RotateView';
import { useMarkSpinnerVisible } from './screenCounts';

export type ActivityIndicatorProps = {
  size?: number;
  color?: string;
  style?: StyleProp<ViewStyle>;
  /** Set this if the surrounding element already has a label for screen readers. */
  'aria-hidden'?: boolean;
};

export function ActivityIndicator({ size = 20, color: ownColor, ...view }: ActivityIndicatorProps) {
  const { color } = useComponentColorsWithDefaults('ActivityIndicator', ActivityIndicatorLightTheme, {
    color: ownColor,
  });
  // Reported on mount and withdrawn on unmount, so a LoadingBoundary around this ring still covers
  // the screen but adds no second spinner.
  useMarkSpinnerVisible();

  // The caller's props follow the default role and label and can replace them, whereas size and
  // duration come last and can't be overridden.
  return (
    <RotateView role="status" aria-label="加载中" {...view} size={size} duration={600}>
      <SvgPicture svg={drawRing(color)} size={size} />
    </RotateView>
  );
}

/** Returns an SVG ring that fades out to one side. */
const drawRing = (color: string) => `
<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24" fill="none" stroke-width="2">
  <linearGradient id="top">
    <stop offset="0" stop-color="${color}" stop-opacity="0.5"/>
    <stop offset="1" stop-color="${color}"/>
  </linearGradient>
  <linearGradient id="bot">
    <stop offset="0" stop-color="${color}" stop-opacity="0.5"/>
    <stop offset="1" stop-color="${color}" stop-opacity="0"/>
  </linearGradient>
  <path d="M23 12A11 11 0 0 0 1 12" stroke="url(#top)"/>
  <path d="M1 12A11 11 0 0 0 12 23" stroke="url(#bot)"/>
  <path d="M23 12A11 11 0 0 0 23 12" stroke="${color}" stroke-linecap="round"/>
</svg>`;
