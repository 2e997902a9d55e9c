import { Text } from '@pelloq/ui-kit/text';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Colors } from '.';

type UnderlinedTabsProps<Key> = {
  tabs: { key: Key; title: string }[];
  activeKey: Key;
  onChange: (key: Key) => void;
  /** Whether to use larger text. For tabs within a page, instead of tabs above a list. */
  large?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** Row of equally wide tabs. The parent component renders the content of the active tab. */
export const UnderlinedTabBar = <Key extends string | number>({
  tabs,
  activeKey,
  onChange,
  large,
  style,
}: UnderlinedTabsProps<Key>) => (
  <View role="tablist" style={[styles.bar, style]}>
    {tabs.map(({ key, title }) => {
      const isActive = key === activeKey;
      return (
        <Touchable key={key} role="tab" aria-selected={isActive} onPress={() => onChange(key)} style={styles.tab}>
          <Text numberOfLines={1} style={[styles.title, large && styles.large, isActive && styles.active]}>
            {title}
          </Text>
          {isActive && <View style={styles.line} />}
        </Touchable>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', height: 44 },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  title: { fontSize: 14, color: Colors.PrimaryFontColor },
  large: { fontSize: 18, color: Colors.PlaceholderTextColor },
  active: { fontWeight: 'bold', color: Colors.PrimaryColor },
  line: {
    position: 'absolute',
    bottom: 0,
    width: 20,
    height: 2,
    borderRadius: 1,
    backgroundColor: Colors.PrimaryColor,
  },
});
