import type { ReactElement } from 'react';

export type SlidingScreensProps = {
  /** Keys of the open screens, the shown one last. Each is the `id` of what its screen holds. */
  screens: string[];
  children: ReactElement;
};
