import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { Tabs } from '../tabs';
import { Palette, useComponentColors } from '../theme';
import { TreeSelectProvider, type TreeSelectState } from './state';
import { TreeSelectFooter } from './TreeSelectFooter';
import { TreeSelectItemList } from './TreeSelectItemList';
import { type CategoryTab, TreeSelectTab } from './TreeSelectTab';
import type { SelectedEntry } from './tree';
import { type TreeSelectionProps, useTreeSelection } from './useTreeSelection';

export type TreeSelectProps = TreeSelectionProps &
  Pick<TreeSelectState, 'onConfirm' | 'onCancel'> & {
    /** Color of the current tab, the selected entries and their checkboxes. */
    activeColor?: string;
    /** Background color of the current tab. */
    activeBgColor?: string;
    /** Color of the numbers on the tabs. */
    activeBadgeColor?: string;
    style?: StyleProp<ViewStyle>;
    tabLeftStyle?: StyleProp<ViewStyle>;
    /** Style of the container of both columns. */
    tabRightStyle?: StyleProp<ViewStyle>;
    /** Renders the footer with the current selection. null hides the footer. */
    renderFooter?: ((selected: SelectedEntry[]) => ReactNode) | null;
  };

/**
 * Selects entries from a two-level tree, with the categories on the left and the entries of the current category on the
 * right.
 */
export function TreeSelect({
  activeColor,
  activeBgColor,
  activeBadgeColor,
  style,
  tabLeftStyle,
  tabRightStyle,
  renderFooter = () => <TreeSelectFooter />,
  onConfirm,
  onCancel,
  ...selectionProps
}: TreeSelectProps) {
  const colors = useComponentColors('TreeSelect', { activeColor, activeBgColor, activeBadgeColor });
  const { width } = useWindowDimensions();
  const selection = useTreeSelection(selectionProps);
  if (!selectionProps.data?.length) return null;

  return (
    <TreeSelectProvider value={{ ...selection, onConfirm, onCancel }}>
      <View style={[styles.fill, style]}>
        <View style={[styles.fill, styles.white, tabRightStyle]}>
          <Tabs
            key={selection.type}
            tabBarPosition="left"
            defaultActiveKey={selection.currentKey}
            tabs={selection.tabs}
            tabStyle={[{ width: width / 2.6 }, tabLeftStyle]}
            renderTabBar={tab => <TreeSelectTab tab={tab as CategoryTab} colors={colors} />}
            renderScene={() => <TreeSelectItemList activeColor={colors.activeColor} />}
          />
        </View>
        {renderFooter?.(selection.handleConfirm())}
      </View>
    </TreeSelectProvider>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  white: { backgroundColor: Palette.Theme.White },
});
