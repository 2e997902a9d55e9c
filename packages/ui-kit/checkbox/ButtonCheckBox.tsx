import { useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Text } from '../text';
import { Palette } from '../theme';
import { Touchable } from '../touchable';

export type ButtonCheckBoxProps = {
  /** The labels. */
  data?: string[];
  /** The position chosen at first; -1 for none. */
  initSelectIndex?: number;
  /** Makes the shown choice follow the caller. */
  selectIndex?: number;
  /** How much of a button is left to see while it is pressed. */
  activeOpacity?: number;
  selectdBoxContainer?: StyleProp<ViewStyle>;
  unSelectdBoxContainer?: StyleProp<ViewStyle>;
  selectdBoxTitleStyle?: StyleProp<TextStyle>;
  unSelectdBoxTitleStyle?: StyleProp<TextStyle>;
  container?: StyleProp<ViewStyle>;
  testIDs?: { containerView?: string; touchableView?: string };
  onItemSelect?: (label: string, position: number) => void;
};

/** One of many, in buttons that wrap. */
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
  const [pressedIndex, setPressedIndex] = useState(initSelectIndex);
  const chosen = selectIndex ?? pressedIndex;

  function press(label: string, position: number) {
    setPressedIndex(position);
    onItemSelect?.(label, position);
  }

  return (
    <View role="radiogroup" testID={testIDs?.containerView} style={[styles.wrap, container]}>
      {data.map((label, position) => {
        const isChosen = position === chosen;
        return (
          <Touchable
            key={position}
            role="radio"
            aria-checked={isChosen}
            testID={testIDs?.touchableView}
            onPress={() => press(label, position)}
            style={[styles.button, isChosen ? [styles.chosen, selectdBoxContainer] : unSelectdBoxContainer]}
            pressedStyle={{ opacity: activeOpacity }}
          >
            <Text
              style={[styles.label, isChosen ? [styles.chosenLabel, selectdBoxTitleStyle] : unSelectdBoxTitleStyle]}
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
  chosen: { borderColor: Palette.Theme.Primary, backgroundColor: 'rgba(26, 114, 255, 0.1)' },
  label: { fontSize: 13, lineHeight: 18, color: Palette.Text.Subordinate },
  chosenLabel: { color: Palette.Theme.Primary },
});
