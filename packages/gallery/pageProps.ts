import type { createPagerMotion } from './pagerMotion';

export type PageProps = {
  uri: string;
  label: string;
  fullScreen: boolean;
  motion: ReturnType<typeof createPagerMotion>;
  isInSight: boolean;
  onPress: () => void;
};
