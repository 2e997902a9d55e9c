/*
 * Types the props of a gallery page, with `motion` as whatever `createPagerMotion` returns.
 */
import type { createPagerMotion } from './pagerMotion';
import type { Size } from './zoom';

export type PageProps = {
  uri: string;
  label: string;
  fullScreen: boolean;
  /** Size of the page. */
  frame: Size;
  motion: ReturnType<typeof createPagerMotion>;
  isCurrentPage: boolean;
  onPress: () => void;
};
