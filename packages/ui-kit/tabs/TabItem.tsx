/*
 * Draws one pressable tab: a title on a single line and, while the tab is active, an indicator.
 * `position` chooses between two layouts, a short line centred at the bottom edge for a top bar,
 * or a vertical bar at the left edge plus a filled background for a left bar. The component keeps
 * no state: the caller decides about `active` and learns of presses through `onPress`.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Text } from '../text';
import { useComponentColors } from '../theme';
import { Touchable } from '../touchable';

export type Tab = { key: string; title: string };

export type TabItemProps = {
  title: string;
  active: boolean;
  position: 'top' | 'left';
  onPress: () => void;
  /** Style of the view around the title. */
  tabBarStyle?: StyleProp<ViewStyle>;
  indicatorStyle?: StyleProp<ViewStyle>;
  /** Width of the line below the active tab in a top tab bar. */
  indicatorWidth?: number;
};

export function TabItem({
  title,
  active,
  position,
  onPress,
  tabBarStyle,
  indicatorStyle,
  indicatorWidth = 20,
}: TabItemProps) {
  const colors = useComponentColors('Tabs');
  const isTop = position === 'top';
  // Only used for an active left tab. It comes after `tabBarStyle`, so there this background and
  // the paddings of `activeLeftLabel` win over the same properties from the caller.
  const activeGround = { backgroundColor: colors.defaultVerticalTabsActiveBackgroundColor };
  // Is `false` for an inactive tab, which React renders as nothing. `indicatorWidth` only counts
  // in a top bar, since `styles.bar` has a fixed width. `indicatorStyle` comes last and can
  // override size and color.
  const indicator = active && (
    <View
      style={[
        isTop ? [styles.line, { width: indicatorWidth }] : styles.bar,
        { backgroundColor: colors.indicatorColor },
        indicatorStyle,
      ]}
    />
  );

  return (
    <Touchable role="tab" aria-selected={active} onPress={onPress} style={isTop ? styles.topTab : styles.leftTab}>
      <View
        style={[
          isTop ? styles.topLabel : styles.leftLabel,
          tabBarStyle,
          active && !isTop && [styles.activeLeftLabel, activeGround],
        ]}
      >
        <Text
          numberOfLines={1}
          style={[
            styles.title,
            { color: active ? colors.activeTextColor : colors.defaultTextColor },
            active && styles.activeTitle,
          ]}
        >
          {title}
        </Text>
      </View>
      {isTop ? <View style={styles.lineRow}>{indicator}</View> : indicator}
    </Touchable>
  );
}

/**
 * `lineRow` and `bar` are positioned absolutely, so the title doesn't move to make room when the
 * indicator appears.
 */
const styles = StyleSheet.create({
  topTab: { alignItems: 'center', paddingHorizontal: 20 },
  topLabel: { paddingTop: 16, paddingBottom: 12 },
  leftTab: { flexDirection: 'row', alignItems: 'center' },
  leftLabel: { flexGrow: 1, paddingLeft: 18, paddingTop: 18, paddingRight: 12, paddingBottom: 13 },
  activeLeftLabel: { paddingLeft: 18, paddingTop: 15, paddingRight: 10, paddingBottom: 15 },
  title: { fontSize: 16 },
  activeTitle: { fontWeight: '500' },
  lineRow: { position: 'absolute', right: 0, bottom: 0, left: 0, alignItems: 'center' },
  line: { height: 2, borderRadius: 1 },
  bar: { position: 'absolute', left: 0, width: 4, height: 50 },
});
