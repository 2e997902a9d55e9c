/*
 * Shows tabs in a scrolling list, horizontally at the top and vertically otherwise. The caller
 * owns the active key: a press reports the new key and then scrolls its tab to the center. The
 * first layout does the same for the initial tab, but without an animation. Both ways share one
 * list ref and one retry timer.
 */
import { type ReactNode, useEffect, useRef } from 'react';
import { FlatList, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Divider } from '../divider';
import { useMouseDragScroll } from '../mouse-drag';
import { listScrollComponentProps } from '../scroll-view';
import { useComponentColors } from '../theme';
import { type Tab, TabItem, type TabItemProps } from './TabItem';

export type TabBarProps = Pick<TabItemProps, 'position' | 'tabBarStyle' | 'indicatorStyle' | 'indicatorWidth'> & {
  tabs: Tab[];
  activeKey: string;
  setActiveKey: (key: string) => void;
  onTabChange?: (key: string) => void;
  /** Renders a single tab. Replaces the default look. */
  renderTabBar?: (tab: Tab, activeKey: string, setActiveKey: (key: string) => void) => ReactNode;
  tabStyle?: StyleProp<ViewStyle>;
};

export function TabBar({
  tabs,
  activeKey,
  position,
  setActiveKey,
  onTabChange,
  renderTabBar,
  tabStyle,
  ...itemProps
}: TabBarProps) {
  const colors = useComponentColors('Tabs');
  const { list, centre, centreFirst, onScrollToIndexFailed } = useCentring();
  useMouseDragScroll(list);
  const barStyle =
    position === 'top'
      ? [styles.top, { borderBottomColor: colors.tabsHorizontalContainerBorderBottomColor }]
      : { backgroundColor: colors.tabsVerticalContainerBackgroundColor };

  // Runs only for tabs with the default look. `renderTabBar` receives `setActiveKey` itself, so
  // using that neither calls `onTabChange` nor scrolls the bar.
  function press(key: string, index: number) {
    setActiveKey(key);
    onTabChange?.(key);
    centre(index);
  }

  // `extraData` is needed because `data` stays the same when only the active key changes, and the
  // list would otherwise not render its items again.
  return (
    <>
      <View role="tablist" style={[barStyle, tabStyle]}>
        <FlatList
          {...listScrollComponentProps}
          ref={list}
          data={tabs}
          extraData={activeKey}
          horizontal={position === 'top'}
          keyExtractor={tab => tab.key}
          initialNumToRender={50}
          showsHorizontalScrollIndicator={false}
          onScrollToIndexFailed={onScrollToIndexFailed}
          onLayout={() => centreFirst(tabs.findIndex(tab => tab.key === activeKey))}
          renderItem={({ item, index }) => (
            <>
              {renderTabBar ? (
                renderTabBar(item, activeKey, setActiveKey)
              ) : (
                <TabItem
                  {...itemProps}
                  position={position}
                  title={item.title}
                  active={item.key === activeKey}
                  onPress={() => press(item.key, index)}
                />
              )}
            </>
          )}
        />
      </View>
      <Divider />
    </>
  );
}

const RETRY_AFTER = 500;

/** Scrolls a tab to the center of the bar. Retries once if the tab hasn't been laid out yet. */
function useCentring() {
  const list = useRef<FlatList<Tab>>(null);
  // Keeps the timer's id even after it has fired. A set id means that the retry for the latest
  // press is used up.
  const retry = useRef<ReturnType<typeof setTimeout>>(undefined);
  const hasBegun = useRef(false);
  // Stops a pending retry when the bar is unmounted.
  useEffect(() => () => clearTimeout(retry.current), []);

  function scrollTo(index: number, animated = true) {
    list.current?.scrollToIndex({ index, viewPosition: 0.5, animated });
  }

  return {
    list,
    /** Scrolls to the initially active tab without an animation, in case it is outside the visible area. */
    centreFirst(index: number) {
      // A layout event also follows each change of size. The flag lets only the first one scroll,
      // so that a later one doesn't undo the user's scrolling. Index 0 is at the start already,
      // and -1 means that no tab has the active key.
      if (!hasBegun.current && index > 0) scrollTo(index, false);
      hasBegun.current = true;
    },
    centre(index: number) {
      // Without this, the retry for an earlier press could scroll back to the old tab. Resetting
      // the id also allows the new press a retry of its own.
      clearTimeout(retry.current);
      retry.current = undefined;
      scrollTo(index);
    },
    onScrollToIndexFailed({ index }: { index: number }) {
      // `??=` starts no second timer while an id is stored. If the retry fails too, this handler
      // runs again but does nothing, which prevents an endless loop.
      retry.current ??= setTimeout(() => scrollTo(index), RETRY_AFTER);
    },
  };
}

const styles = StyleSheet.create({
  top: { height: 48 },
});
