/*
 * Describes what a picture or video page receives, including the gesture state it shares through
 * `motion`.
 */
import type { createPagerGestures } from './pagerGestures';
import type { Size } from './zoom';

export type GalleryPageProps = {
  uri: string;
  label: string;
  fullScreen: boolean;
  /** Size of the page. */
  frame: Size;
  motion: ReturnType<typeof createPagerGestures>;
  isCurrentPage: boolean;
  onPress: () => void;
};
