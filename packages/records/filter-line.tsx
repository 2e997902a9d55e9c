/*
 * Draws a scrollable list box of filter options and marks the selected ones. Each item of the data
 * source becomes a row, and its selected state is worked out anew on every render from the items
 * the parent passes in, so the component holds no state of its own. A press is only reported: the
 * parent's handler updates the selection and decides whether the panel closes.
 */
import { MulticolorIcon } from '@pelloq/look/icons';
import { listBoxRoleProps } from '@pelloq/ui-kit/list-box';
import { ScrollView } from '@pelloq/ui-kit/scroll-view';
import { Text } from '@pelloq/ui-kit/text';
import { Palette } from '@pelloq/ui-kit/theme';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { type ScrollViewProps, StyleSheet } from 'react-native';
import { type FilterItem, type FilterPanelProps, isFilterItemSelected } from './filter-items';

export type FilterLineProps = FilterPanelProps &
  Pick<ScrollViewProps, 'style' | 'contentContainerStyle'> & {
    /** Name of the list for screen readers. */
    title?: string;
    /**
     * Narrows the `unknown` of `FilterPanelProps` to a list; when it is undefined, the list box
     * renders without rows.
     */
    dataSource?: FilterItem[];
    selectedItems?: FilterItem[];
    /**
     * The row doesn't call `hide` itself but hands it over, so a handler for multiple choice can
     * leave the panel open. `hide` may be undefined.
     */
    onPress?: (item: FilterItem, hide: FilterPanelProps['hide'], index: number) => void;
    /** Whether selected items have a check mark. */
    withMark?: boolean;
  };

/** Filter panel with one option per row. */
export function FilterLine({
  title = '筛选',
  dataSource,
  selectedItems,
  onPress,
  hide,
  selectColor = Palette.Theme.Primary,
  withMark = false,
  style,
  contentContainerStyle,
}: FilterLineProps) {
  return (
    <ScrollView
      {...listBoxRoleProps}
      aria-label={title}
      showsVerticalScrollIndicator={false}
      style={[styles.list, style]}
      contentContainerStyle={contentContainerStyle}
    >
      {dataSource?.map((item, index) => {
        // Compares label and value, not `key`: two rows with label "A" and value 1 are both marked
        // when either is selected. Object values must be the same reference.
        const selected = isFilterItemSelected(selectedItems, item);
        return (
          <Touchable
            key={item.key}
            role="option"
            aria-selected={selected}
            onPress={() => onPress?.(item, hide, index)}
            style={styles.row}
          >
            <Text style={[styles.label, selected && { color: selectColor, fontWeight: 'bold' }]}>{item.label}</Text>
            {withMark && selected && <MulticolorIcon name="ic_picker_select" color={selectColor} />}
          </Touchable>
        );
      })}
    </ScrollView>
  );
}

/**
 * The list is as tall as its rows up to 310, so seven rows of the minimum height fit (7 × 44 =
 * 308) and an eighth makes it scroll.
 */
const styles = StyleSheet.create({
  list: { flexGrow: 0, maxHeight: 310 },
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 44, paddingHorizontal: 15, paddingVertical: 8 },
  label: { flex: 1, fontSize: 14, color: Palette.Text.Primary },
});
