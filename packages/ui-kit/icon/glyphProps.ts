import type { ViewProps } from 'react-native';

export type GlyphProps = ViewProps & {
  /** SVG path data, filled with `color`. */
  path: string;
  /** Width and height; a drawing that isn't square is fitted in with its proportions kept. */
  size: number;
  color: string;
  viewBox?: string;
};

export const defaultViewBox = '0 0 256 256';
