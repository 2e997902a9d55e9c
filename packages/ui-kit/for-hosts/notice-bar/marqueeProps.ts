import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

export type Notice = { value: string };

export type MarqueeProps<Item extends Notice, Direction = string> = {
  notices: readonly Item[];
  direction: Direction;
  box: ViewStyle;
  height: number;
  /** Vertical: pause before each move, in milliseconds. Horizontal: delay before the line starts to scroll. */
  delay?: number;
  /**
   * Vertical: duration of one move, in milliseconds. Horizontal: time in which the whole line scrolls past once.
   * Overrides `speed`.
   */
  duration?: number;
  /** Horizontal scroll speed in points per second. */
  speed?: number;
  /** Maximum width of a notice when scrolling horizontally. Longer notices are truncated. */
  itemMaxWidth?: number;
  numberOfLines: number;
  textStyle: StyleProp<TextStyle>;
  onClick?: (notice: Item) => void;
};
