/*
 * Shows the position within the gallery, either as text such as "2/5" or as a row of dots. It
 * keeps no state and draws what the pager passes in. Both forms ignore touches, so presses and
 * swipes reach the pages beneath.
 */
import { Text } from '@pelloq/ui-kit/text';
import { Palette } from '@pelloq/ui-kit/theme';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

type PageControlProps = {
  kind: 'number' | 'dot';
  /**
   * Counts from 0, so index 1 of 5 items is shown as "2/5".
   */
  index: number;
  count: number;
  /** Shows the page number in the middle of the top bar instead of at the item's bottom edge. */
  inBar: boolean;
  /**
   * Used for the dots of the other pages only. The number takes `currentColor`.
   */
  color?: string;
  currentColor?: string;
};

export function GalleryPageIndicator({
  kind,
  index,
  count,
  inBar,
  color = 'rgba(255, 255, 255, 0.5)',
  currentColor = Palette.Theme.White,
}: PageControlProps) {
  // Has to stay above the branch, although only the bar uses it, because hooks must run in the
  // same order on every render.
  const insets = useSafeAreaInsets();

  if (kind === 'number') {
    return (
      <View style={inBar ? [styles.bar, { top: insets.top }] : styles.number} pointerEvents="none">
        <Text
          style={[inBar ? styles.barText : styles.numberText, { color: currentColor }]}
        >{`${index + 1}/${count}`}</Text>
      </View>
    );
  }
  return (
    <View style={styles.dots} pointerEvents="none">
      {Array.from({ length: count }, (_, place) => (
        <View key={place} style={[styles.dot, { backgroundColor: place === index ? currentColor : color }]} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  number: {
    position: 'absolute',
    right: 12,
    bottom: 12,
    paddingHorizontal: 8,
    borderRadius: 10,
    backgroundColor: 'rgba(0, 0, 0, 0.4)',
  },
  bar: { position: 'absolute', left: 0, right: 0, height: 48, alignItems: 'center', justifyContent: 'center' },
  barText: { fontSize: 16 },
  numberText: { fontSize: 12, lineHeight: 20 },
  dots: { position: 'absolute', left: 0, right: 0, bottom: 8, flexDirection: 'row', justifyContent: 'center', gap: 6 },
  dot: { width: 6, height: 6, borderRadius: 3 },
});
