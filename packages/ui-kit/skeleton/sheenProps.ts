import type { GradientProps } from '../gradient';

export type SheenGradient = Partial<Pick<GradientProps, 'colors' | 'locations' | 'direction'>>;

export type SheenProps = {
  /** The way that the sheen runs, from its left edge at the start to its right edge at the end. */
  range: number;
  /** Its own width as a share of the way. */
  share: number;
  gradient: SheenGradient & Pick<GradientProps, 'colors'>;
};

export const sheenDuration = 1000;
