import type { ViewProps } from 'react-native';

export type GlyphProps = ViewProps & {
  /** SVG path data, filled with `color`. */
  path: string;
  /** Width and height of the icon. Drawings that aren't square keep their aspect ratio. */
  size: number;
  color: string;
  viewBox?: string;
};

export const defaultIconViewBox = '0 0 256 256';
