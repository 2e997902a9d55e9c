/*
 * Shows a row with two filter fields, for organisation and category, and a button for further
 * filters. The bar keeps no state: it displays the selection that it gets as props and reports
 * presses through callbacks, so a selection only changes once the parent passes new props.
 * Selected values and an active filter are highlighted in the primary colour.
 */
import { ellipseText } from '@pelloq/look/text';
import { Icon } from '@pelloq/ui-kit/icon';
import { Text } from '@pelloq/ui-kit/text';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../../look';
import { CreditscoreIconFont } from '../../look/icons';

type EvaluationFilterBarProps = {
  /** Name of the selected organisation. */
  organizationData?: string;
  /** Names of the selected categories. */
  classData?: string[];
  /**
   * Pressing a field calls its press callback whether or not it has a value, so an existing
   * selection can be replaced without clearing it first.
   */
  onOrganizationPress: () => void;
  onOrganizationClear: () => void;
  /** Whether the list is filtered by status. */
  isFiltered?: boolean;
  onClassPress: () => void;
  onClassClear: () => void;
  /**
   * Has no matching clear callback, unlike the two fields, so the bar itself offers no way to
   * remove the status filter.
   */
  onFilterPress: () => void;
};

/**
 * The category names are joined into one text, so the length limit applies to the whole text and
 * not to each name. No categories give an empty text, which the field treats as nothing selected.
 */
export const EvaluationFilterBar = ({
  organizationData,
  classData = [],
  isFiltered = false,
  onOrganizationPress,
  onOrganizationClear,
  onClassPress,
  onClassClear,
  onFilterPress,
}: EvaluationFilterBarProps) => (
  <View style={styles.bar}>
    <FilterField
      title="被评组织"
      chosen={organizationData}
      onPress={onOrganizationPress}
      onClear={onOrganizationClear}
    />
    <FilterField title="品类" chosen={classData.join('/')} onPress={onClassPress} onClear={onClassClear} />
    <Touchable hitSlop={8} onPress={onFilterPress} style={styles.filter}>
      <Text style={[styles.text, isFiltered && styles.chosen]}>筛选</Text>
      <CreditscoreIconFont
        name="creditscore-huaban"
        size={14}
        color={isFiltered ? Colors.PrimaryColor : Colors.SecondaryFontColor}
      />
    </Touchable>
  </View>
);

/**
 * Maximum number of characters to show of a selected value. Two values have to fit in one row with the filter button.
 */
const MAX_VALUE_LENGTH = 3;

/**
 * `title` stands in for a missing value and also names the clear button for screen readers.
 */
type FilterFieldProps = { title: string; chosen?: string; onPress: () => void; onClear: () => void };

/**
 * The clear button is placed next to the pressable text and not inside it, so that clearing
 * doesn't also open the chooser. Its `hitSlop` leaves out the left side, where it would reach over
 * that text. The arrow is only shown while nothing is selected.
 */
const FilterField = ({ title, chosen, onPress, onClear }: FilterFieldProps) => (
  <View style={styles.chooser}>
    <Touchable hitSlop={{ top: 12, bottom: 12 }} onPress={onPress} style={styles.chooser}>
      <Text style={[styles.text, chosen && styles.chosen]}>
        {chosen ? ellipseText(chosen, MAX_VALUE_LENGTH) : title}
      </Text>
      {!chosen && <Icon name="icgeneral_arrow" size={10} color={Colors.PrimaryFontColor} />}
    </Touchable>
    {chosen && (
      <Touchable aria-label={`清除${title}`} hitSlop={{ top: 14, right: 14, bottom: 14 }} onPress={onClear}>
        <CreditscoreIconFont name="creditscore-general_clear_fill" size={16} color={Colors.PlaceholderTextColor} />
      </Touchable>
    )}
  </View>
);

/**
 * The automatic left margin of `filter` pushes the button to the right end of the row, however
 * wide the two fields are.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 28,
    height: 44,
    paddingHorizontal: 15,
    backgroundColor: Colors.White,
  },
  chooser: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  text: { fontSize: 14, color: Colors.PrimaryFontColor },
  chosen: { color: Colors.PrimaryColor },
  filter: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    height: 28,
    marginLeft: 'auto',
    paddingHorizontal: 12,
    borderRadius: 14,
    backgroundColor: Colors.PrimaryBgColor,
  },
});
