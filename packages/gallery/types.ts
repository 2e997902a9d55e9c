import type { StyleProp, ViewStyle } from 'react-native';

/** File types that callers distinguish. The gallery itself only shows images and videos. */
export const SourceType = {
  Image: 'image',
  Video: 'video',
  Doc: 'doc',
  Pdf: 'pdf',
  xls: 'xls',
  Text: 'text',
  Ppt: 'ppt',
  Unknown: 'unknown',
} as const;

export type GalleryItem = {
  type: 'image' | 'video';
  /** Local path or URL. */
  uri: string;
};

export type GalleryViewProps = {
  data?: readonly GalleryItem[];
  initialIndex?: number;
  /** Continues with the first item after the last one. */
  repeat?: boolean;
  /** Seconds after which the next item is shown automatically. 0 turns this off. */
  autoPlayDuration?: number;
  /** Opens an item in the full-screen viewer when it is pressed. */
  autoFullScreen?: boolean;
  /**
   * Shows uncropped items on a black background. Pictures can be zoomed, and videos play. Pressing a picture calls
   * `onRequestClose` unless `onItemPress` is set.
   */
  fullScreen?: boolean;
  onRequestClose?: () => void;
  pageControlStyle?: 'number' | 'dot';
  pageIndicatorTintColor?: string;
  currentPageIndicatorTintColor?: string;
  hiddenIndicator?: boolean;
  /** Shows a button that saves the current picture to the phone's album. Only with `fullScreen`. */
  allowSaveImage?: boolean;
  /** Called with the index of a picture after it has been saved. */
  onSaveImage?: (index: number) => void;
  onPageChanged?: (from: number, to: number) => void;
  onItemPress?: (index: number) => void;
  /** Called when the user reaches the last item. */
  onLoadMore?: () => void;
  style?: StyleProp<ViewStyle>;
};
