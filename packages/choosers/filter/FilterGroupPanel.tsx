/*
 * Shows groups of filter tags in a scrolling list, with buttons for reset and confirm below. The
 * selection lives with the parent: a tag is drawn as selected when it is found in selectedItems,
 * and a press is only reported. The panel never closes by itself; it hands hide to each callback,
 * which decides when to call it. Tag cells are sized from the window width so that rows come out
 * even.
 */
import { Colors } from '@pelloq/look';
import {
  type FilterGroup,
  type FilterItem,
  type FilterPanelProps,
  isFilterItemSelected,
} from '@pelloq/records/filter-items';
import { Button } from '@pelloq/ui-kit/button';
import { listBoxRoleProps } from '@pelloq/ui-kit/list-box';
import { ScrollView } from '@pelloq/ui-kit/scroll-view';
import { Text } from '@pelloq/ui-kit/text';
import { Palette } from '@pelloq/ui-kit/theme';
import { isValidElement, type ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { FilterTag, TagModel } from './FilterTag';

type Hide = FilterPanelProps['hide'];

export type FilterGroupPanelProps = FilterPanelProps & {
  /**
   * A group's label is its React key, so labels must differ; a group whose label is undefined or
   * null uses its position instead.
   */
  dataSource?: FilterGroup[];
  selectedItems?: FilterItem[];
  /**
   * Gets hide as well, so a caller can close the panel on the first press instead of waiting for
   * the confirm button.
   */
  onPress?: (item: FilterItem, hide: Hide) => void;
  onReset?: (hide: Hide) => void;
  onConfirm?: (hide: Hide) => void;
  /** Replaces the default buttons. An element, or a function that returns one. */
  operations?: ReactNode | (() => ReactNode);
};

/**
 * Width of the tag itself, and so also the least width of the cell around it.
 */
const tagWidth = 76;

/** Filter panel with groups of tags. The user can select several tags and then confirms them with a button. */
export function FilterGroupPanel({
  dataSource,
  selectedItems,
  onPress,
  onReset,
  onConfirm,
  operations,
  hide,
}: FilterGroupPanelProps) {
  const width = getFilterTagWidth(useWindowDimensions().width);

  return (
    <>
      <ScrollView style={styles.list} contentContainerStyle={styles.content}>
        {dataSource?.map(({ groupLabel, data }, group) => (
          <View key={groupLabel ?? group}>
            {groupLabel ? <Text style={styles.groupLabel}>{groupLabel}</Text> : null}
            <View {...listBoxRoleProps} aria-label={groupLabel || '筛选'} style={styles.tags}>
              {data.map(item => {
                // Decides the look and is passed as aria-selected too, which makes FilterTag an
                // option of the list box rather than a plain button.
                const selected = isFilterItemSelected(selectedItems, item);
                return (
                  <View key={item.key} style={[styles.cell, { width }]}>
                    <FilterTag
                      title={item.label}
                      model={selected ? TagModel.selectedBySingle : TagModel.normal}
                      aria-selected={selected}
                      onPress={() => onPress?.(item, hide)}
                      style={styles.tag}
                      tagStyle={selected ? styles.selectedLabel : styles.label}
                    />
                  </View>
                );
              })}
            </View>
          </View>
        ))}
      </ScrollView>
      <Operations operations={operations} reset={() => onReset?.(hide)} confirm={() => onConfirm?.(hide)} />
    </>
  );
}

type OperationsProps = Pick<FilterGroupPanelProps, 'operations'> & { reset: () => void; confirm: () => void };

/**
 * A function is called without arguments, so buttons made by it must get hide from elsewhere. If
 * it returns null there are no buttons at all, whereas passing null itself, or a plain string,
 * brings the default ones.
 */
function Operations({ operations, reset, confirm }: OperationsProps) {
  if (typeof operations === 'function') return operations();
  if (isValidElement(operations)) return operations;
  return (
    <View style={styles.buttons}>
      <Button style={styles.reset} textStyle={[styles.buttonLabel, styles.label]} onPress={reset}>
        重置
      </Button>
      <Button style={styles.confirm} textStyle={[styles.buttonLabel, styles.selectedLabel]} onPress={confirm}>
        确定
      </Button>
    </View>
  );
}

/** Returns the width for four tags per row, or for three if the window is too narrow for four. */
export function getFilterTagWidth(windowWidth: number) {
  // The 30 covers the list's padding of 13 on either side and 4 to spare. Rounding up adds less
  // than 1 per cell, so four cells still fit: a window of 375 gives 87 each, 348 of the 349
  // available. Changing the padding in styles.content means changing this number too.
  const quarter = Math.ceil((windowWidth - 30) / 4);
  // A window of 320 gives a quarter of 73, less than a tag needs, so it gets three cells of 97.
  // Four per row begin just above 330.
  return quarter < tagWidth ? Math.ceil((windowWidth - 30) / 3) : quarter;
}

/**
 * Shared by both buttons so that they stay the same size; reset adds an outline and confirm a
 * fill.
 */
const button = { width: 162, height: 40, borderRadius: 20 };

/**
 * The tag's marginHorizontal of 0 overrides the side margins from FilterTag; with them a tag
 * wouldn't fit the narrowest cell of 76.
 */
const styles = StyleSheet.create({
  list: { flexGrow: 0, maxHeight: 310 },
  content: { paddingHorizontal: 13, paddingVertical: 10 },
  groupLabel: {
    paddingHorizontal: 8,
    paddingVertical: 6,
    fontSize: 14,
    fontWeight: '500',
    color: Palette.Text.Primary,
  },
  tags: { flexDirection: 'row', flexWrap: 'wrap' },
  cell: { alignItems: 'center' },
  tag: { width: tagWidth, height: 29, marginHorizontal: 0 },
  label: { color: Palette.Text.Primary },
  selectedLabel: { color: Colors.White },
  buttons: {
    flexDirection: 'row',
    justifyContent: 'space-evenly',
    paddingTop: 10,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: Palette.Ribs.Divider,
  },
  buttonLabel: { fontSize: 16 },
  reset: {
    ...button,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: Palette.Text.Subordinate,
    backgroundColor: Colors.White,
  },
  confirm: { ...button, backgroundColor: Palette.Theme.Primary },
});
