import { VisibilityProvider } from '@pelloq/hooks';
import { type ReactElement, useEffect, useRef, useState } from 'react';
import { type Animated, type StyleProp, StyleSheet, useWindowDimensions, type ViewStyle } from 'react-native';
import { TabBar, TabBarItem, type TabBarItemProps, TabView } from 'react-native-tab-view';
import { ignoreNextClick } from '../mouse-drag';
import { useAccidentalPressFilter } from '../presses';
import { Text } from '../text';
import { Palette } from '../theme';
import { pagesContainerStyle } from './pagesContainerStyle';
import { SwipeTargetReporter } from './SwipeTargetReporter';
import type { TabSwipeState } from './swipeTargetReporterProps';
import { TabPage } from './TabPage';

export type SwipeTab = { key: string; title: string };

export type SwipeTabsProps<Tab extends SwipeTab> = {
  tabs: Tab[];
  /** Renders the page of a tab when it is first opened. The page then stays mounted. */
  renderScene: (tab: Tab) => ReactElement;
  /** Index of the active tab. If omitted, the component manages it itself. */
  index?: number;
  onIndexChange?: (index: number) => void;
  renderLabel?: (tab: Tab, focused: boolean) => ReactElement;
  /** Returns the accessibility label of a tab, if its visible label contains more than the title. */
  spokenLabel?: (tab: Tab) => string;
  /** Color of the active label and the line below it. */
  color?: string;
  /** Width of the line below the active label. Defaults to the width of the tab. */
  lineWidth?: number;
  /** Makes the tab bar scrollable, with tabs as wide as their labels. By default all tabs have the same width. */
  scrollable?: boolean;
  barStyle?: StyleProp<ViewStyle>;
  /** Replaces the tab bar. `position` is the animated index of the current page. */
  renderBar?: (position: Animated.AnimatedInterpolation<number>) => ReactElement;
  swipeEnabled?: boolean;
};

/** Tabs with pages that the user can swipe between. */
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
  const swipe = useRef<TabSwipeState>('none');
  // Disables the animation when tabs are added or removed, since the active page may get another index then.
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
        ignoreNextClick();
      }}
      // Called when the pages have stopped moving, even if the tab is still the same.
      onTabSelect={() => {
        swipe.current = 'none';
      }}
      navigationState={{ index, routes: tabs }}
      initialLayout={{ width }}
      style={pagesContainerStyle}
      onIndexChange={change}
      renderScene={({ route }) => {
        const isActive = route === tabs[index];
        return (
          <TabPage isActive={isActive}>
            <VisibilityProvider when={isActive}>{renderScene(route)}</VisibilityProvider>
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
          <SwipeTargetReporter position={props.position} index={index} swipe={swipe} onReach={change} />
          {renderBar?.(props.position) ?? (
            <TabBar
              {...props}
              renderTabBarItem={({ key, ...item }) => <TabItem key={key} {...item} />}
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
          )}
        </>
      )}
    />
  );
}

function TabItem<Tab extends SwipeTab>(item: TabBarItemProps<Tab>) {
  return <TabBarItem {...item} onPress={useAccidentalPressFilter(item.onPress)} />;
}

const styles = StyleSheet.create({
  bar: { backgroundColor: Palette.Theme.White, elevation: 0, boxShadow: 'none' },
  tab: { minHeight: 44, paddingVertical: 0 },
  wrappedTab: { minHeight: 44, paddingVertical: 0, width: 'auto' },
  line: { height: 2, borderRadius: 1 },
  label: { fontSize: 14, color: Palette.Text.Primary },
});
