import type { ReactElement } from 'react';

export type SlidingScreensProps = {
  /** Route keys of the open screens, the visible one last. Each is also the `id` of its screen's view. */
  screens: string[];
  children: ReactElement;
};
