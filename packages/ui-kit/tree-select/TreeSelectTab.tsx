/*
 * Renders a category's tab with its title and, for a count above zero, a badge. Which tab is
 * current comes from the context and not from the tab bar, and a press reports back there through
 * `handleTabs`.
 */
import { StyleSheet } from 'react-native';
import { Badge } from '../badge';
import { Text } from '../text';
import { Palette, type treeSelectLightTheme } from '../theme';
import { Touchable } from '../touchable';
import { useTreeSelectState } from './state';
import type { TreeSelection } from './useTreeSelection';

/**
 * Derived from the result of the selection hook, so changes to its tabs reach this type by
 * themselves.
 */
export type CategoryTab = TreeSelection['tabs'][number];

type TreeSelectTabProps = { tab: CategoryTab; colors: typeof treeSelectLightTheme };

/** Category tab in the left column. */
export function TreeSelectTab({ tab, colors }: TreeSelectTabProps) {
  const { currentKey, handleTabs } = useTreeSelectState();
  const isCurrent = tab.key === currentKey;

  // A disabled tab gets `disabled`, unlike an entry in the right column, so its press doesn't
  // reach `handleTabs`.
  return (
    <Touchable
      role="tab"
      aria-selected={isCurrent}
      disabled={tab.disable}
      onPress={() => handleTabs(tab.key)}
      style={[styles.tab, isCurrent && { backgroundColor: colors.activeBgColor }, tab.disable && styles.disabled]}
    >
      <Text style={[styles.title, { color: isCurrent ? colors.activeColor : Palette.Text.Primary }]}>{tab.title}</Text>
      {tab.count > 0 && (
        <Badge
          content={tab.count}
          color="rgba(255,149,0,0.06)"
          textColor={colors.activeBadgeColor}
          countStyle={styles.count}
          style={styles.badge}
        />
      )}
    </Touchable>
  );
}

/**
 * The title may shrink, so a long one leaves room for the badge.
 */
const styles = StyleSheet.create({
  tab: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 15,
    paddingHorizontal: 5,
  },
  disabled: { opacity: 0.5 },
  title: { flexShrink: 1, textAlign: 'center' },
  badge: { marginLeft: 4 },
  count: { fontWeight: 'bold' },
});
