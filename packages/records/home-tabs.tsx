import { Colors } from '@pelloq/look';
import { ScrollView } from '@pelloq/ui-kit/scroll-view';
import { Text } from '@pelloq/ui-kit/text';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

type HomeTabsProps<Key> = {
  tabs: { key: Key; name: string; children?: ReactNode }[];
  /** Key of the initial tab. When this prop changes, the tab with the new key becomes active. */
  defaultActiveKey?: Key;
  /** Called with the key of a pressed tab. */
  onTabChange?: (key: Key) => void;
  tabStyle?: StyleProp<ViewStyle>;
  tabItemStyle?: StyleProp<ViewStyle>;
  tabItemTextStyle?: StyleProp<TextStyle>;
};

/** Row of tabs with the content of the active tab. The content of a tab is mounted when the tab is first opened. */
export function HomeTabs<Key extends string | number>({
  tabs,
  defaultActiveKey,
  onTabChange,
  tabStyle,
  tabItemStyle,
  tabItemTextStyle,
}: HomeTabsProps<Key>) {
  const [lastDefaultKey, setLastDefaultKey] = useState(defaultActiveKey);
  const [activeKey, setActiveKey] = useState(defaultActiveKey);
  // Contents of inactive tabs are hidden instead of unmounted, which keeps their state.
  const [opened, setOpened] = useState<Key[]>([]);
  if (lastDefaultKey !== defaultActiveKey) {
    setLastDefaultKey(defaultActiveKey);
    setActiveKey(defaultActiveKey);
  }
  if (activeKey !== undefined && !opened.includes(activeKey)) setOpened([...opened, activeKey]);

  return (
    <>
      <View style={[styles.strip, tabStyle]}>
        <ScrollView
          horizontal
          role="tablist"
          showsHorizontalScrollIndicator={false}
          style={styles.bar}
          contentContainerStyle={styles.pills}
        >
          {tabs.map(({ key, name }) => {
            const isActive = key === activeKey;
            return (
              <Touchable
                key={key}
                role="tab"
                aria-selected={isActive}
                hitSlop={{ top: EXTRA_TOUCH_HEIGHT, bottom: EXTRA_TOUCH_HEIGHT }}
                onPress={() => {
                  setActiveKey(key);
                  onTabChange?.(key);
                }}
                style={[styles.pill, isActive && styles.activePill, tabItemStyle]}
              >
                <Text style={[styles.name, isActive && styles.activeName, tabItemTextStyle]}>{name}</Text>
              </Touchable>
            );
          })}
        </ScrollView>
      </View>
      {tabs
        .filter(({ key }) => opened.includes(key))
        .map(({ key, children }) => (
          <View key={key} style={key !== activeKey && styles.hidden}>
            {children}
          </View>
        ))}
    </>
  );
}

/** Extends the touch area above and below the tabs, because they are too low to be pressed easily. */
const EXTRA_TOUCH_HEIGHT = 10;

const styles = StyleSheet.create({
  strip: { zIndex: 1 },
  bar: { flexGrow: 0, marginVertical: -EXTRA_TOUCH_HEIGHT },
  pills: { gap: 4, paddingVertical: EXTRA_TOUCH_HEIGHT },
  pill: {
    justifyContent: 'center',
    height: 24,
    paddingHorizontal: 12,
    borderRadius: 12,
    backgroundColor: Colors.White,
  },
  activePill: { backgroundColor: Colors.PrimaryColor },
  name: { fontSize: 14, color: Colors.PlaceholderTextColor },
  activeName: { color: Colors.White },
  hidden: { display: 'none' },
});
