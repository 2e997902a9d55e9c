/*
 * Renders a row of column titles, each of which unfolds a list of options over the content below.
 * `openColumn` holds the one open column and `choices` the selected index of each column; both
 * live here, and the owner learns of a selection through `handler`. Pressing a title toggles its
 * list, and pressing an option stores it, closes the list and then calls `handler`. A press beside
 * the list closes it without a selection.
 */
import { type ReactNode, useState } from 'react';
import { Pressable, type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { Icon } from '../../icon';
import { ScrollView } from '../../scroll-view';
import { Text } from '../../text';
import { Palette } from '../../theme';
import { Touchable } from '../../touchable';

export type DropOptionProps = {
  /** Options of each column. */
  data: string[][];
  /** Column titles until the user selects an option. Without them, the first option of each column is selected. */
  fixedTitles?: string[];
  /**
   * Colours the text of the selected option, while `tintColor` applies to the other options and
   * `checkColor` to the tick.
   */
  activityTintColor?: string;
  tintColor?: string;
  checkColor?: string;
  /**
   * A `color` in here has no effect, because the tint colours are applied after it.
   */
  optionTextStyle?: StyleProp<TextStyle>;
  /**
   * Can change the font but not the colour of the titles, which is applied last.
   */
  titleStyle?: StyleProp<TextStyle>;
  /**
   * Takes precedence over `maxRow` if the options are taller than this. Zero counts as not set.
   */
  maxHeight?: number;
  /** Maximum number of options visible without scrolling. */
  maxRow?: number;
  /**
   * Receives two zero-based indexes, also when the user presses the option that is already
   * selected.
   */
  handler?: (column: number, option: number) => void;
  children?: ReactNode;
};

/**
 * Sets the height of an option and is the basis for the list height, so both stay in step and the
 * list ends at a full row when `maxRow` applies.
 */
const rowHeight = 56;

/** Filter bar in which each column opens a list of options. */
export function DropOption({
  data,
  fixedTitles,
  activityTintColor = Palette.Text.Primary,
  tintColor = Palette.Text.Primary,
  checkColor = Palette.Theme.Primary,
  optionTextStyle,
  titleStyle,
  maxHeight,
  maxRow = 3,
  handler,
  children,
}: DropOptionProps) {
  // Undefined means that no list is open. Column 0 is a valid value, so check for undefined rather
  // than for a falsy value.
  const [openColumn, setOpenColumn] = useState<number>();
  // With `fixedTitles` nothing is selected at first, so no option shows a tick.
  const [choices, setChoices] = useState<(number | undefined)[]>(() => data.map(() => (fixedTitles ? undefined : 0)));

  // Without a choice the index -1 finds nothing, and the fixed title or else the first option is
  // used. For the options A and B with the fixed title T, the title is T until B is pressed, then
  // B.
  const getTitle = (column: number) => data[column][choices[column] ?? -1] ?? fixedTitles?.[column] ?? data[column][0];
  const choose = (column: number, option: number) => {
    // Builds a new array in which only this column changes.
    setChoices(data.map((_, other) => (other === column ? option : choices[other])));
    setOpenColumn(undefined);
    handler?.(column, option);
  };

  return (
    <View style={styles.bar}>
      <View style={styles.header}>
        {data.map((_, column) => (
          <Touchable
            key={column}
            aria-expanded={column === openColumn}
            style={[styles.column, data.length === 1 && styles.onlyColumn]}
            onPress={() => setOpenColumn(column === openColumn ? undefined : column)}
          >
            <Text style={[styles.text, titleStyle, styles.title]}>{getTitle(column)}</Text>
            <View style={[styles.arrow, column === openColumn && styles.arrowOpen]}>
              <Icon name="icnavigation_arrow_right" size={16} />
            </View>
          </Touchable>
        ))}
      </View>
      {children}
      {openColumn !== undefined && (
        <View style={styles.unfolded}>
          <Pressable
            style={StyleSheet.absoluteFill}
            accessible={false}
            tabIndex={-1}
            onPress={() => setOpenColumn(undefined)}
          />
          <ScrollView style={[styles.options, { height: getListHeight(data[openColumn].length, maxRow, maxHeight) }]}>
            {data[openColumn].map((text, option) => {
              const isSelected = option === choices[openColumn];
              return (
                <Touchable key={option} style={styles.option} onPress={() => choose(openColumn, option)}>
                  <Text style={[styles.text, optionTextStyle, { color: isSelected ? activityTintColor : tintColor }]}>
                    {text}
                  </Text>
                  {isSelected && <Icon name="icgeneral_selected" size={16} color={checkColor} />}
                  <View style={styles.divider} />
                </Touchable>
              );
            })}
          </ScrollView>
        </View>
      )}
    </View>
  );
}

/**
 * Returns undefined if the list can take its natural height. Five options need 280: a `maxHeight`
 * of 200 gives 200, while 300 doesn't apply and a `maxRow` of 3 gives 168. Two options fit and
 * stay unrestricted.
 */
function getListHeight(count: number, maxRow: number, maxHeight?: number) {
  if (maxHeight && maxHeight < rowHeight * count) return maxHeight;
  return count > maxRow ? rowHeight * maxRow : undefined;
}

/**
 * `bar` grows to fill its parent because the `unfolded` layer, which catches presses beside the
 * list, lies inside it and covers no more than its area.
 */
const styles = StyleSheet.create({
  bar: { flexGrow: 1 },
  header: { flexDirection: 'row', backgroundColor: Palette.Theme.White },
  column: { flex: 1, height: 56, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  onlyColumn: { justifyContent: 'space-between', paddingHorizontal: 16 },
  text: { fontSize: 16 },
  title: { color: Palette.Text.Primary },
  arrow: { marginLeft: 4, transform: [{ rotate: '90deg' }] },
  arrowOpen: { transform: [{ rotate: '270deg' }] },
  unfolded: { position: 'absolute', top: 40, right: 0, bottom: 0, left: 0 },
  options: { position: 'absolute', top: 0, right: 0, left: 0, backgroundColor: Palette.Theme.White },
  option: {
    height: rowHeight,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 15,
  },
  divider: {
    position: 'absolute',
    right: 16,
    bottom: 0,
    left: 16,
    height: 1,
    backgroundColor: Palette.Ribs.Divider,
  },
});
