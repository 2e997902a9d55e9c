/*
 * Draws a row of tabs and a line below the active one that follows the swipe between pages. Each
 * tab reports its centre when it is laid out; the centres serve both to scroll the active tab into
 * the middle and to place the line. The component keeps no selection of its own: presses go to
 * `onPress`, and the active tab, the swipe position and the picker's state come in as props.
 */
import { Colors } from '@pelloq/look';
import { Icon } from '@pelloq/ui-kit/icon';
import { ScrollView } from '@pelloq/ui-kit/scroll-view';
import { Text } from '@pelloq/ui-kit/text';
import { Palette } from '@pelloq/ui-kit/theme';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { Animated, StyleSheet, View } from 'react-native';
import { useScrollToActiveTab } from '../scroll-to-active-tab';
import { formatStatusWithCount, type Status } from './status';

type StatusTabBarProps = {
  tabs: Status<string | number>[];
  /** Index of the active tab, or -1 if no tab belongs to the current page. */
  index: number;
  /** Animated index of the current page, with fractions during a swipe. */
  position: Animated.AnimatedInterpolation<number>;
  /**
   * The tab at `index` gets the arrow, which points up while `isOpen` is true. If no tab has that
   * index, none gets an arrow.
   */
  picker: { index: number; isOpen: boolean };
  onPress: (index: number) => void;
  activeColor?: string;
};

export const TAB_BAR_HEIGHT = 44;
/**
 * The line starts half its width to the left of the row's edge, so translating it by a tab's
 * centre puts its middle there.
 */
const LINE_WIDTH = 20;
/**
 * Space taken by the arrow: an icon of 12 and a margin of 3. Change it together with the margin in
 * `up` and `down`, or the line is no longer centred below the picker's label. For a picker tab at
 * x 100 with a width of 75, the centre is 100 + (75 - 15) / 2 = 130.
 */
const ARROW_WIDTH = 15;

/**
 * Row of status tabs, which scrolls if the tabs don't fit. If there is free space, each tab gets an equal share of it.
 */
export function StatusTabBar({
  tabs,
  index,
  position,
  picker,
  onPress,
  activeColor = Palette.Text.Primary,
}: StatusTabBarProps) {
  const { scroller, centres, setCentre } = useScrollToActiveTab(index);
  // Centres are missing until their tabs have been laid out, and the line isn't drawn before all
  // are known, because the input and output ranges of an interpolation must be equally long. With
  // stops 30, 90 and 170, position 1.25 puts the line at 90 + 0.25 * 80 = 110. A single tab uses
  // its stop directly, since an interpolation needs at least two. Going through `tabs` also skips
  // centres left over from a longer row.
  const stops = tabs.map((_, tab) => centres[tab]).filter(centre => centre !== undefined);

  return (
    <ScrollView
      ref={scroller}
      horizontal
      bounces={false}
      showsHorizontalScrollIndicator={false}
      style={styles.bar}
      contentContainerStyle={styles.content}
    >
      <View role="tablist" style={styles.tabs}>
        {tabs.map((tab, tabIndex) => {
          const isActive = tabIndex === index;
          // The picker's tab has a fixed key, so it stays mounted when its status, and with it the
          // value, changes.
          const hasPicker = tabIndex === picker.index;
          return (
            <Touchable
              key={hasPicker ? 'picker' : tab.value}
              role="tab"
              aria-selected={isActive}
              aria-expanded={hasPicker ? picker.isOpen : undefined}
              onPress={() => onPress(tabIndex)}
              onLayout={({ nativeEvent: { layout } }) =>
                setCentre(tabIndex, layout.x + (layout.width - (hasPicker ? ARROW_WIDTH : 0)) / 2)
              }
              style={styles.tab}
            >
              <Text numberOfLines={1} style={[styles.label, isActive && { color: activeColor, fontWeight: 'bold' }]}>
                {formatStatusWithCount(tab)}
              </Text>
              {hasPicker && (
                <View style={picker.isOpen ? styles.up : styles.down}>
                  <Icon name="icnavigation_arrow_right" size={ARROW_WIDTH - 3} color={Palette.Text.Primary} />
                </View>
              )}
            </Touchable>
          );
        })}
        {index >= 0 && stops.length === tabs.length && (
          <Animated.View
            style={[
              styles.line,
              { transform: [{ translateX: tabs.length > 1 ? interpolateStops(position, stops) : stops[0] }] },
            ]}
          />
        )}
      </View>
    </ScrollView>
  );
}

/**
 * Returns the position of the line below the active tab. During a swipe, the line moves from the centre of one tab to
 * the next.
 */
const interpolateStops = (position: Animated.AnimatedInterpolation<number>, stops: number[]) =>
  position.interpolate({ inputRange: stops.map((_, stop) => stop), outputRange: stops, extrapolate: 'clamp' });

const styles = StyleSheet.create({
  bar: { flexGrow: 0, height: TAB_BAR_HEIGHT, backgroundColor: Colors.White },
  content: { minWidth: '100%' },
  tabs: { flexGrow: 1, flexDirection: 'row', height: TAB_BAR_HEIGHT, paddingHorizontal: 4 },
  tab: { flexGrow: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', paddingHorizontal: 4 },
  label: { fontSize: 14, color: Colors.SecondaryFontColor },
  up: { marginLeft: 3, transform: [{ rotate: '-90deg' }] },
  down: { marginLeft: 3, transform: [{ rotate: '90deg' }] },
  line: {
    position: 'absolute',
    bottom: 0,
    left: -LINE_WIDTH / 2,
    width: LINE_WIDTH,
    height: 2,
    borderRadius: 1,
    backgroundColor: Colors.PrimaryColor,
  },
});
