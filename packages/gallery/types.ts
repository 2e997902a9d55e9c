import type { StyleProp, ViewStyle } from 'react-native';

/** Kinds of files that callers tell apart; the gallery shows pictures and videos. */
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
  /** Local path or web address. */
  uri: string;
};

export type GalleryViewProps = {
  data?: readonly GalleryItem[];
  initialIndex?: number;
  /** After the last item comes the first one again. */
  repeat?: boolean;
  /** Seconds between page turns, which happen when there is more than one item. */
  autoPlayDuration?: number;
  /** A press on an item opens it full screen. */
  autoFullScreen?: boolean;
  /** Shows whole items on black, to be zoomed and played; a press on a picture without `onItemPress` closes. */
  fullScreen?: boolean;
  onRequestClose?: () => void;
  pageControlStyle?: 'number' | 'dot';
  pageIndicatorTintColor?: string;
  currentPageIndicatorTintColor?: string;
  hiddenIndicator?: boolean;
  /** Offers to put the current picture into the phone's album, when shown full screen. */
  allowSaveImage?: boolean;
  /** Told the index of each saved picture. */
  onSaveImage?: (index: number) => void;
  onPageChanged?: (from: number, to: number) => void;
  onItemPress?: (index: number) => void;
  /** The last item was reached. */
  onLoadMore?: () => void;
  style?: StyleProp<ViewStyle>;
};
