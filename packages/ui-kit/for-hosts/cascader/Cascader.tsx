import type { ReactElement, ReactNode } from 'react';
import { FlatList, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Icon } from '../../icon';
import { ActivityIndicator } from '../../loading';
import { QueryError } from '../../query/QueryError';
import { listScrollComponentProps } from '../../scroll-view';
import { Text } from '../../text';
import { Palette, useComponentColors } from '../../theme';
import { Touchable } from '../../touchable';
import { CascaderPath, type CascaderPathStyleProps } from './CascaderPath';
import { type CascaderNode, SpaceDataLocation } from './path';
import { type CascaderPathOptions, useCascaderPath } from './useCascaderPath';

export type CascaderProps = CascaderPathOptions &
  CascaderPathStyleProps & {
    /** Position of the placeholder in the path. The placeholder represents the node to select next. */
    spaceDataLocation?: SpaceDataLocation;
    /** Node shown as the placeholder. To change only its label, use `placeholder`. */
    spaceData?: CascaderNode;
    placeholder?: string;
    activeColor?: string;
    labelColor?: string;
    /** Shows an arrow on nodes that have children. */
    chevron?: boolean;
    chevronSize?: number;
    chevronColor?: string;
    /** Icon before each label. */
    detailIcon?: ReactElement;
    /** Icon before the label of the selected node. Defaults to `detailIcon`. */
    selectedDetailIcon?: ReactElement;
    renderListHeader?: (pathLength: number) => ReactNode;
    style?: StyleProp<ViewStyle>;
    itemContainerStyle?: StyleProp<ViewStyle>;
    labelStyle?: StyleProp<TextStyle>;
    selectedLabelStyle?: StyleProp<TextStyle>;
  };

/** Selects a node of a tree level by level. A header shows the path of the nodes selected so far. */
export function Cascader({
  dataSource,
  onLoadData,
  selectedKey,
  lastPaths,
  onSelected,
  spaceDataLocation = SpaceDataLocation.end,
  placeholder = '',
  spaceData = { key: '', label: placeholder, hasChild: true },
  activeColor,
  labelColor,
  chevron = false,
  chevronSize = 14,
  chevronColor = Palette.Text.Primary,
  detailIcon,
  selectedDetailIcon = detailIcon,
  renderListHeader,
  style,
  itemContainerStyle,
  labelStyle,
  selectedLabelStyle,
  ...pathLook
}: CascaderProps) {
  const colors = useComponentColors('Cascader', { activeColor, labelColor });
  const { path, parent, nodes, isLoading, retry, choose, goBackTo } = useCascaderPath(
    { dataSource, onLoadData, selectedKey, lastPaths, onSelected },
    { space: spaceData, location: spaceDataLocation },
  );

  return (
    <View style={[styles.cascader, style]}>
      <CascaderPath {...pathLook} {...colors} path={path} onPress={goBackTo} />
      {renderListHeader?.(path.length)}
      <FlatList
        {...listScrollComponentProps}
        // Remounts the list for each level, so that it starts at the top.
        key={parent?.key ?? ''}
        data={nodes}
        ListEmptyComponent={retry && <QueryError onRetry={retry} />}
        keyExtractor={node => node.key}
        renderItem={({ item: node }) => {
          const isSelected = node.key === selectedKey || node.key === path.at(-1)?.key;
          return (
            <Touchable style={[styles.row, itemContainerStyle]} onPress={() => choose(node)}>
              {isSelected ? selectedDetailIcon : detailIcon}
              <Text
                style={[
                  styles.label,
                  { color: isSelected ? colors.activeColor : colors.labelColor },
                  labelStyle,
                  isSelected && selectedLabelStyle,
                ]}
              >
                {node.label}
              </Text>
              {chevron && node.hasChild && (
                <Icon name="icnavigation_arrow_right" size={chevronSize} color={chevronColor} />
              )}
            </Touchable>
          );
        }}
      />
      {isLoading && (
        <View style={styles.cover}>
          <ActivityIndicator size={35} color={Palette.Text.Subordinate} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  cascader: { flex: 1 },
  row: { flexDirection: 'row', alignItems: 'center', paddingTop: 20, paddingBottom: 10, paddingHorizontal: 20 },
  label: { flex: 1, fontSize: 14 },
  cover: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
