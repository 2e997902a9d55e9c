/*
 * Draws one touchable per label and marks at most one of them as selected. The selection comes
 * from `selectIndex` if the parent sets it and from the component's own state otherwise. A press
 * updates that state and then reports the label and index to the parent. Styles for selected and
 * unselected buttons are applied after the built-in ones, so they can override them.
 */
import { useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Text } from '../text';
import { Palette } from '../theme';
import { Touchable } from '../touchable';

export type ButtonCheckBoxProps = {
  /** Labels of the buttons. */
  data?: string[];
  /** Index of the initially selected button, or -1 for none. */
  initSelectIndex?: number;
  /** Index of the selected button. If set, it overrides the component's own selection. */
  selectIndex?: number;
  /** Opacity of a button while it is pressed. */
  activeOpacity?: number;
  /**
   * Added only to the selected button; the `unSelectd` styles go to all the others, so the two
   * never mix.
   */
  selectdBoxContainer?: StyleProp<ViewStyle>;
  unSelectdBoxContainer?: StyleProp<ViewStyle>;
  selectdBoxTitleStyle?: StyleProp<TextStyle>;
  unSelectdBoxTitleStyle?: StyleProp<TextStyle>;
  container?: StyleProp<ViewStyle>;
  /**
   * The same `touchableView` ID is put on every button, so a query by it finds as many matches as
   * there are labels.
   */
  testIDs?: { containerView?: string; touchableView?: string };
  onItemSelect?: (label: string, index: number) => void;
};

/** Radio group rendered as a row of buttons, which wraps onto further lines. */
export function ButtonCheckBox({
  data = [],
  initSelectIndex = -1,
  selectIndex,
  activeOpacity = 0.9,
  selectdBoxContainer,
  unSelectdBoxContainer,
  selectdBoxTitleStyle,
  unSelectdBoxTitleStyle,
  container,
  testIDs,
  onItemSelect,
}: ButtonCheckBoxProps) {
  // `initSelectIndex` is read on the first render only; changing it later does not move the
  // selection.
  const [pressedIndex, setPressedIndex] = useState(initSelectIndex);
  // `??` rather than `||` keeps an index of 0 valid.
  const selectedIndex = selectIndex ?? pressedIndex;

  function press(label: string, index: number) {
    // The state is updated even if `selectIndex` is set. The press then shows only once the parent
    // passes a new index, and if the parent stops passing one, the last pressed button becomes the
    // selected one.
    setPressedIndex(index);
    // Pressing the selected button reports it again; a press never clears the selection.
    onItemSelect?.(label, index);
  }

  return (
    <View role="radiogroup" testID={testIDs?.containerView} style={[styles.wrap, container]}>
      {data.map((label, index) => {
        // Comparing indexes rather than labels keeps equal labels apart, and -1 matches none.
        const isSelected = index === selectedIndex;
        return (
          <Touchable
            key={index}
            role="radio"
            aria-checked={isSelected}
            testID={testIDs?.touchableView}
            onPress={() => press(label, index)}
            style={[styles.button, isSelected ? [styles.selected, selectdBoxContainer] : unSelectdBoxContainer]}
            pressedStyle={{ opacity: activeOpacity }}
          >
            <Text
              style={[styles.label, isSelected ? [styles.chosenLabel, selectdBoxTitleStyle] : unSelectdBoxTitleStyle]}
            >
              {label}
            </Text>
          </Touchable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  wrap: { flexDirection: 'row', flexWrap: 'wrap' },
  button: {
    marginRight: 15,
    marginBottom: 10,
    paddingHorizontal: 15,
    paddingVertical: 5,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: Palette.Ribs.Divider,
    borderRadius: 23,
    backgroundColor: Palette.Theme.White,
  },
  selected: { borderColor: Palette.Theme.Primary, backgroundColor: 'rgba(26, 114, 255, 0.1)' },
  label: { fontSize: 13, lineHeight: 18, color: Palette.Text.Subordinate },
  chosenLabel: { color: Palette.Theme.Primary },
});
