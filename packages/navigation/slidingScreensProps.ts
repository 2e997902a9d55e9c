import type { ReactElement } from 'react';

export type SlidingScreensProps = {
  /** Keys of the open screens, the shown one last. */
  screens: string[];
  children: ReactElement;
};
