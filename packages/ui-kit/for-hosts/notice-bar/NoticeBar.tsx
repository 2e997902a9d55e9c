/*
 * Lays out a bar with optional icons at its ends and either a static text or a marquee between
 * them. A non-empty `text` wins; otherwise 'up' and 'down' choose the vertical marquee and the
 * other directions the horizontal one. Both marquees get the same box, height and text style,
 * which are computed here.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '../../text';
import { useComponentColors } from '../../theme';
import { HorizontalMarquee } from './HorizontalMarquee';
import type { MarqueeProps, Notice } from './marqueeProps';
import { VerticalMarquee } from './VerticalMarquee';

/**
 * Leaves out the marquee props that the bar sets itself or declares again more narrowly, and makes
 * the others optional.
 */
export type NoticeBarProps<Item extends Notice> = Partial<
  Omit<MarqueeProps<Item>, 'notices' | 'textStyle' | 'direction' | 'box'>
> & {
  /** Single static notice. Overrides `datas`. */
  text?: string;
  /** Notices that scroll through the bar. */
  datas?: readonly Item[];
  /** Scroll direction: one notice at a time vertically, or all notices in one line horizontally. */
  direction?: 'up' | 'down' | 'left' | 'right';
  /** Width of the scrolling notices. Defaults to the space between the icons. */
  width?: number;
  color?: string;
  background?: string;
  leftIcon?: ReactNode;
  rightIcon?: ReactNode;
};

export function NoticeBar<Item extends Notice>({
  text,
  datas = [],
  direction = 'left',
  color,
  background,
  leftIcon,
  rightIcon,
  numberOfLines = 1,
  width,
  height = 35,
  ...marqueeProps
}: NoticeBarProps<Item>) {
  const colors = useComponentColors('NoticeBar', { backgroundColor: background, textColor: color });
  const textStyle = { fontSize: 13, color: colors.textColor };
  // Without `width`, the box starts at 375 points and may grow or shrink with the bar. The
  // marquees apply `box` after their own style, so its flexGrow wins.
  const box = width === undefined ? styles.wide : { width };
  // Props that the caller omits stay undefined, so each marquee applies its own defaults, such as
  // a delay of 0 horizontally and 1200 ms vertically. The horizontal marquee replaces
  // `numberOfLines` with 1.
  const marquee = { ...marqueeProps, notices: datas, box, height, numberOfLines, textStyle };

  return (
    <View style={[styles.bar, { backgroundColor: colors.backgroundColor }]}>
      {leftIcon}
      {text ? (
        <Text numberOfLines={numberOfLines} style={[styles.text, textStyle, { lineHeight: height }]}>
          {text}
        </Text>
      ) : direction === 'up' || direction === 'down' ? (
        <VerticalMarquee {...marquee} direction={direction} />
      ) : (
        <HorizontalMarquee {...marquee} direction={direction} />
      )}
      {rightIcon}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 12 },
  text: { flexShrink: 1, textAlign: 'center' },
  wide: { width: 375, flexGrow: 1 },
});
