import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { TabBar, type TabBarProps } from './TabBar';
import type { Tab } from './TabItem';

export type TabsProps = Pick<
  TabBarProps,
  'renderTabBar' | 'tabStyle' | 'tabBarStyle' | 'indicatorStyle' | 'indicatorWidth'
> & {
  tabs: Tab[];
  /** Key of the initially active tab. Defaults to the first tab. */
  defaultActiveKey?: string;
  tabBarPosition?: 'top' | 'left';
  /** Called with the key of a pressed tab. */
  onTabChange?: (key: string) => void;
  /** Content of each tab, by key. */
  scenes?: Record<string, ReactNode>;
  /** Renders the content of the active tab instead of `scenes`. */
  renderScene?: (activeKey: string) => ReactNode;
  /** Replaces the whole tab bar. */
  renderTabBarList?: (tabs: Tab[], activeKey: string, setActiveKey: (key: string) => void) => ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
};

export function Tabs({
  tabs,
  defaultActiveKey,
  tabBarPosition = 'top',
  onTabChange,
  scenes = {},
  renderScene,
  renderTabBarList,
  containerStyle,
  style,
  ...barProps
}: TabsProps) {
  const [activeKey, setActiveKey] = useState(defaultActiveKey || tabs[0]?.key);
  // Tabs may load later. The first one then becomes active and stays active, even if others are inserted before it.
  if (!activeKey && tabs[0]?.key) setActiveKey(tabs[0].key);

  const rootStyle = [styles.fill, tabBarPosition === 'left' && styles.row, containerStyle, style];
  if (!activeKey) return <View style={rootStyle} />;

  return (
    <View style={rootStyle}>
      {renderTabBarList ? (
        renderTabBarList(tabs, activeKey, setActiveKey)
      ) : (
        <TabBar
          {...barProps}
          tabs={tabs}
          activeKey={activeKey}
          position={tabBarPosition}
          setActiveKey={setActiveKey}
          onTabChange={onTabChange}
        />
      )}
      {renderScene ? renderScene(activeKey) : <View style={styles.fill}>{scenes[activeKey]}</View>}
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  row: { flexDirection: 'row' },
});
