import type { GradientProps } from '../gradient';

export type SheenGradient = Partial<Pick<GradientProps, 'colors' | 'locations' | 'direction'>>;

export type SheenProps = {
  /** Width of the area that the shimmer highlight crosses. */
  range: number;
  /** Width of the highlight as a fraction of `range`. */
  share: number;
  gradient: SheenGradient & Pick<GradientProps, 'colors'>;
};

export const sheenDuration = 1000;
