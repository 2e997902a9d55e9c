/*
 * Holds the colors, spacings and shared styles of the calendar, and derives the size of a day from
 * the same spacings, so that a week fits the width.
 */
import { StyleSheet } from 'react-native';

export const Colors = {
  baseColor: '#1A72FF',
  baseColorLight: 'rgba(26, 114, 255, 0.2)',
  gray: '#C8CCD3',
  white: '#fff',
  black: '#36383B',
  Divider: '#E6E9EE',
  indicatorColor: '#888888',
};

export const Dimissions = {
  paddingHorizontal: 15,
  dayHorizontalDivideWidth: 3,
  dayVerticalDivideWidth: 3,
};

/** Returns the side length of a day's square, with or without gaps between the days. */
export function getDaySize(width: number, hasGaps: boolean) {
  // Seven days have six gaps between them. At a width of 375 a day measures (375 - 30 - 18) / 7,
  // about 46.7, or about 49.3 without gaps.
  const gaps = hasGaps ? 6 * Dimissions.dayHorizontalDivideWidth : 0;
  return (width - 2 * Dimissions.paddingHorizontal - gaps) / 7;
}

export const CommonStyle = StyleSheet.create({
  weekNumberStyle: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-around',
    height: 45,
    marginTop: 10,
    paddingHorizontal: Dimissions.paddingHorizontal,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Colors.Divider,
  },
  container: { paddingHorizontal: Dimissions.paddingHorizontal, backgroundColor: Colors.white },
  week: { flexDirection: 'row' },
  dayContainer: { flex: 1, alignItems: 'center' },
  monthPaddingBottom: { paddingBottom: 20 },
});
