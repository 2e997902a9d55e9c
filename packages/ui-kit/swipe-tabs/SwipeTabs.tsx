import { InSight } from '@pelloq/hooks';
import { type ReactElement, useEffect, useRef, useState } from 'react';
import { type Animated, type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { TabBar, TabView } from 'react-native-tab-view';
import { ignoreClick } from '../mouse-drag';
import { TabsCover } from '../presses';
import { Text } from '../text';
import { Palette } from '../theme';
import { pagesFrame } from './pagesFrame';
import { ReleasedPages } from './ReleasedPages';
import type { Swipe } from './releasedPagesProps';
import { TabPage } from './TabPage';

export type SwipeTab = { key: string; title: string };

export type SwipeTabsProps<Tab extends SwipeTab> = {
  tabs: Tab[];
  /** Drawn when its tab is first shown, and kept from then on. */
  renderScene: (tab: Tab) => ReactElement;
  /** Position of the active tab; left out, the component keeps it itself. */
  index?: number;
  onIndexChange?: (index: number) => void;
  renderLabel?: (tab: Tab, focused: boolean) => ReactElement;
  /** What a screen reader says for a tab whose label shows more than the title. */
  spokenLabel?: (tab: Tab) => string;
  /** Colour of the active label and its line. */
  color?: string;
  /** Of the line below the active label; as wide as the tab unless given. */
  lineWidth?: number;
  /** Tabs as wide as their labels in a bar that scrolls, in place of equal ones. */
  scrollable?: boolean;
  barStyle?: StyleProp<ViewStyle>;
  /** A bar in place of the usual one; `position` runs from tab to tab along with the pages. */
  renderBar?: (position: Animated.AnimatedInterpolation<number>) => ReactElement;
  swipeEnabled?: boolean;
};

/** Pages side by side under a row of labels: pressing a label or swiping leads from one to the next. */
export function SwipeTabs<Tab extends SwipeTab>({
  tabs,
  renderScene,
  index: givenIndex,
  onIndexChange,
  renderLabel,
  spokenLabel,
  color = Palette.Theme.Primary,
  lineWidth,
  scrollable = false,
  barStyle,
  renderBar,
  swipeEnabled,
}: SwipeTabsProps<Tab>) {
  const { width } = useWindowDimensions();
  const [ownIndex, setOwnIndex] = useState(0);
  const index = Math.min(givenIndex ?? ownIndex, tabs.length - 1);
  const swipe = useRef<Swipe>('none');
  // When other tabs come or go, the active page moves without having been left.
  const order = tabs.map(({ key }) => key).join();
  const [lastOrder, setLastOrder] = useState(order);
  useEffect(() => setLastOrder(order), [order]);

  function change(next: number) {
    setOwnIndex(next);
    onIndexChange?.(next);
  }

  return (
    <TabView
      lazy
      animationEnabled={order === lastOrder}
      swipeEnabled={swipeEnabled}
      onSwipeStart={() => {
        swipe.current = swipe.current === 'none' ? 'held' : 'again';
      }}
      onSwipeEnd={() => {
        if (swipe.current === 'held') swipe.current = 'released';
        ignoreClick();
      }}
      // Told at rest, on the same tab too.
      onTabSelect={() => {
        swipe.current = 'none';
      }}
      navigationState={{ index, routes: tabs }}
      initialLayout={{ width }}
      style={pagesFrame}
      onIndexChange={change}
      renderScene={({ route }) => {
        const isActive = route === tabs[index];
        return (
          <TabPage isActive={isActive}>
            <InSight when={isActive}>{renderScene(route)}</InSight>
          </TabPage>
        );
      }}
      options={spokenLabel && Object.fromEntries(tabs.map(tab => [tab.key, { accessibilityLabel: spokenLabel(tab) }]))}
      commonOptions={{
        label: ({ route, focused }) =>
          renderLabel?.(route, focused) ?? (
            <Text numberOfLines={1} style={[styles.label, focused && { color, fontWeight: 'bold' }]}>
              {route.title}
            </Text>
          ),
      }}
      renderTabBar={props => (
        <>
          <ReleasedPages position={props.position} index={index} swipe={swipe} onReach={change} />
          {renderBar?.(props.position) ?? (
            <View>
              <TabBar
                {...props}
                scrollEnabled={scrollable}
                style={[styles.bar, barStyle]}
                tabStyle={scrollable ? styles.wrappedTab : styles.tab}
                indicatorStyle={[
                  styles.line,
                  { backgroundColor: color },
                  lineWidth !== undefined && { width: lineWidth, marginHorizontal: 'auto' },
                ]}
                pressColor={Palette.Theme.LightGray}
                pressOpacity={0.55}
              />
              {scrollable && <TabsCover chosen={index} />}
            </View>
          )}
        </>
      )}
    />
  );
}

const styles = StyleSheet.create({
  // By itself it would lie above its cover.
  bar: { zIndex: 0, backgroundColor: Palette.Theme.White, elevation: 0, boxShadow: 'none' },
  tab: { minHeight: 44, paddingVertical: 0 },
  wrappedTab: { minHeight: 44, paddingVertical: 0, width: 'auto' },
  line: { height: 2, borderRadius: 1 },
  label: { fontSize: 14, color: Palette.Text.Primary },
});
