import type { createPagerMotion } from './pagerMotion';
import type { Size } from './zoom';

export type PageProps = {
  uri: string;
  label: string;
  fullScreen: boolean;
  /** The page's own size. */
  frame: Size;
  motion: ReturnType<typeof createPagerMotion>;
  isInSight: boolean;
  onPress: () => void;
};
