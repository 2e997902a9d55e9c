/*
 * Shows the first-level categories as a horizontally scrolling row of joined buttons, with the
 * roles of a list box. The parent owns the selection: a press only reports the category, and the
 * highlight moves once `selectedCategory` changes. Without categories, nothing is rendered.
 */
import { listBoxRoleProps } from '@pelloq/ui-kit/list-box';
import { ScrollView } from '@pelloq/ui-kit/scroll-view';
import { Text } from '@pelloq/ui-kit/text';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { StyleSheet } from 'react-native';
import { Colors } from '../../look';
import type { OneLevelCategory } from '../boardRecords';

type OneLevelCategoryChipsProps = {
  oneLevelCategoryList: OneLevelCategory[];
  selectedCategory?: OneLevelCategory;
  onChangeSelectedCategory: (category: OneLevelCategory) => void;
};

/** Row of buttons to select the category whose scores the chart shows. */
export const OneLevelCategoryChips = ({
  oneLevelCategoryList,
  selectedCategory,
  onChangeSelectedCategory,
}: OneLevelCategoryChipsProps) =>
  oneLevelCategoryList.length > 0 && (
    <ScrollView
      horizontal
      {...listBoxRoleProps}
      aria-label="品类"
      style={styles.chips}
      contentContainerStyle={styles.content}
    >
      {oneLevelCategoryList.map((category, index) => {
        // Compares codes instead of objects, so a selection taken from an earlier list still
        // matches after the categories have been loaded again.
        const isSelected = category.categoryCode === selectedCategory?.categoryCode;
        return (
          <Touchable
            key={category.categoryCode}
            role="option"
            aria-selected={isSelected}
            onPress={() => onChangeSelectedCategory(category)}
            style={[
              styles.chip,
              index === 0 && styles.first,
              index === oneLevelCategoryList.length - 1 && styles.last,
              isSelected && styles.selected,
            ]}
          >
            <Text style={[styles.name, isSelected && styles.selectedName]}>{category.categoryName}</Text>
          </Touchable>
        );
      })}
    </ScrollView>
  );

/**
 * Chips have no right border, so that neighbours share a single line instead of showing a double
 * one. `last` restores it at the end of the row and must come after `chip` in the style array to
 * override it. A single chip is both first and last, and gets both rounded corners.
 */
const styles = StyleSheet.create({
  chips: { flexGrow: 0, marginTop: 12 },
  content: { paddingHorizontal: 15 },
  chip: {
    justifyContent: 'center',
    height: 36,
    paddingHorizontal: 22,
    borderWidth: 1,
    borderRightWidth: 0,
    borderColor: Colors.DivideBorderColor,
    backgroundColor: Colors.White,
  },
  first: { borderTopLeftRadius: 4 },
  last: { borderRightWidth: 1, borderTopRightRadius: 4 },
  selected: { backgroundColor: Colors.PrimaryBgColor },
  name: { fontSize: 12, color: Colors.PlaceholderTextColor },
  selectedName: { color: Colors.PrimaryFontColor },
});
