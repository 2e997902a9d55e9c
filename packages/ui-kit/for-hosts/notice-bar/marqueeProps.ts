import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

export type Notice = { value: string };

export type MarqueeProps<Item extends Notice, Direction = string> = {
  notices: readonly Item[];
  direction: Direction;
  box: ViewStyle;
  height: number;
  /** Milliseconds that a notice rests before it moves on; sideways, before the line starts to run. */
  delay?: number;
  /** Milliseconds of one movement; sideways, of the whole line running past once, which wins over `speed`. */
  duration?: number;
  /** Points per second of a line that runs sideways. */
  speed?: number;
  /** Longer notices of a line that runs sideways are cut. */
  itemMaxWidth?: number;
  numberOfLines: number;
  textStyle: StyleProp<TextStyle>;
  onClick?: (notice: Item) => void;
};
