/*
 * Renders a horizontal strip of tabs in which the parent decides what is highlighted. A press is
 * passed up with the item and its index, and the highlight moves once the parent gives back a new
 * `activeIndex`. Each tab reports its measured centre to `useScrollToActiveTab`, which also
 * receives the active index and supplies the ref of the scroll view.
 */
import { Colors } from '@pelloq/look';
import { ScrollView } from '@pelloq/ui-kit/scroll-view';
import { Text } from '@pelloq/ui-kit/text';
import { Palette } from '@pelloq/ui-kit/theme';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { useScrollToActiveTab } from './scroll-to-active-tab';

export type PageIndicatorProps<Item> = {
  data: readonly Item[];
  /**
   * The title is also part of the tab's React key, so it should be stable between renders: a
   * changed title mounts the tab anew.
   */
  textExtractor: (item: Item) => string;
  /** Index of the highlighted item. The parent has to change it when an item is pressed. */
  activeIndex?: number;
  /**
   * Called for a press on the highlighted tab too.
   */
  onItemPress?: (item: Item, index: number) => void;
  /** Whether the highlighted item has a bar below it. */
  showIndicator?: boolean;
  style?: StyleProp<ViewStyle>;
  /**
   * Applied to all titles, but the highlighted one then gets its own colour and weight on top, so
   * a colour set here shows on the other tabs only.
   */
  titleStyle?: StyleProp<TextStyle>;
  /**
   * Comes last, so it wins over `titleStyle` and the built-in highlight.
   */
  activeTitleStyle?: StyleProp<TextStyle>;
};

/** Row of tabs that scrolls horizontally. */
export function PageIndicator2<Item>({
  data,
  textExtractor,
  activeIndex,
  onItemPress,
  showIndicator = true,
  style,
  titleStyle,
  activeTitleStyle,
}: PageIndicatorProps<Item>) {
  const { scroller, setCentre } = useScrollToActiveTab(activeIndex);

  return (
    <View style={[styles.strip, style]}>
      <ScrollView
        ref={scroller}
        horizontal
        role="tablist"
        showsHorizontalScrollIndicator={false}
        style={styles.scroll}
        contentContainerStyle={styles.content}
      >
        {data.map((item, index) => {
          // Without an `activeIndex`, or with one outside the list, no tab is highlighted.
          const active = index === activeIndex;
          const title = textExtractor(item);
          // The index in the key keeps tabs with equal titles apart. The centre is measured within
          // the scrolled content: a tab at x = 60 with a width of 50 reports 85.
          return (
            <Touchable
              key={`${index} ${title}`}
              role="tab"
              aria-selected={active}
              onPress={() => onItemPress?.(item, index)}
              onLayout={({ nativeEvent: { layout } }) => setCentre(index, layout.x + layout.width / 2)}
              style={styles.item}
            >
              <Text style={[styles.title, titleStyle, active && styles.activeTitle, active && activeTitleStyle]}>
                {title}
              </Text>
              {active && showIndicator && <View style={styles.marker} />}
            </Touchable>
          );
        })}
      </ScrollView>
    </View>
  );
}

/** Like `PageIndicator2`, but highlights the first item by default. */
export function PageIndicator<Item>({ activeIndex = 0, ...props }: PageIndicatorProps<Item>) {
  // The default applies only when `activeIndex` is undefined. It has been taken out of `props`, so
  // it must be passed on explicitly.
  return <PageIndicator2 {...props} activeIndex={activeIndex} />;
}

/**
 * The marker is positioned absolutely and both title weights are equal, so by default moving the
 * highlight doesn't change the size of a tab or shift its neighbours.
 */
const styles = StyleSheet.create({
  strip: { minHeight: 40 },
  scroll: { backgroundColor: Colors.White },
  content: { alignItems: 'center' },
  item: { alignItems: 'center', justifyContent: 'center', height: 40, paddingHorizontal: 12 },
  title: { fontSize: 13, fontWeight: '400', color: Palette.Text.Primary },
  activeTitle: { fontWeight: '400', color: Palette.Text.Link },
  marker: {
    position: 'absolute',
    bottom: 0,
    width: 20,
    height: 2,
    borderRadius: 2,
    backgroundColor: Palette.Text.Link,
  },
});
