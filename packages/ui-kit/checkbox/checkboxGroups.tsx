/*
 * Two public checkbox groups with different props and styling share one private `Group`, which
 * holds the selection and lays out the boxes. Each wrapper translates its props into a `box`
 * object applied to every checkbox, plus a spacing style. A press goes through `getNextSelection`,
 * and only a changed selection is stored and reported to the caller.
 */
import { useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { MultipleCheckBoxEnum } from '../state/enums';
import { Palette, useComponentColors } from '../theme';
import { CheckBox, type CheckBoxProps } from './CheckBox';
import { getNextSelection } from './getNextSelection';

type GroupProps = {
  /** "single" allows only one selected checkbox. Any other value allows several. */
  model?: `${MultipleCheckBoxEnum}`;
  /** Labels of the checkboxes. */
  data?: string[];
  /** Indexes of the initially selected checkboxes. */
  initSelectIndexs?: number[];
  /** Called with the selected indexes in the order of selection. */
  onItemSelectIndexs?: (indexes: number[]) => void;
  horizontal?: boolean;
  container?: StyleProp<ViewStyle>;
};

/**
 * Colors that `CheckboxGroup` hands on to each checkbox unchanged, unlike the background color,
 * which it resolves itself.
 */
type BoxColors = Pick<CheckBoxProps, 'iconCheckedColor' | 'iconUnCheckedColor' | 'iconDisableColor' | 'labelColor'>;

export type CheckboxGroupProps = GroupProps &
  BoxColors & {
    /** Maximum number of selected checkboxes. 0 means no limit. */
    max?: number;
    disabled?: boolean;
    size?: number;
    containerBgColor?: string;
  };

/**
 * The caller's `container` style comes after the themed background and can therefore override it.
 */
export function CheckboxGroup({
  disabled = false,
  size,
  containerBgColor: ownBgColor,
  iconCheckedColor,
  iconUnCheckedColor,
  iconDisableColor,
  labelColor,
  container,
  ...props
}: CheckboxGroupProps) {
  const { containerBgColor } = useComponentColors('CheckboxGroup', { containerBgColor: ownBgColor });
  return (
    <Group
      {...props}
      spacing={styles.themedSpacing}
      container={[{ backgroundColor: containerBgColor }, container]}
      box={{ disabled, size, iconCheckedColor, iconUnCheckedColor, iconDisableColor, labelColor }}
    />
  );
}

export type MultipleCheckBoxProps = GroupProps & {
  shape?: CheckBoxProps['shape'];
  disable?: boolean;
  labelStyle?: StyleProp<TextStyle>;
  disableLabelStyle?: StyleProp<TextStyle>;
};

/**
 * Has no `max` prop, so `Group` passes undefined on and `getNextSelection` falls back to 0, which
 * sets no limit.
 */
export function MultipleCheckBox({
  shape,
  disable = false,
  labelStyle,
  disableLabelStyle,
  container,
  ...props
}: MultipleCheckBoxProps) {
  return (
    <Group
      {...props}
      spacing={styles.plainSpacing}
      container={[styles.white, container]}
      box={{
        shape,
        disabled: disable,
        labelStyle: disable ? [styles.disabledLabel, disableLabelStyle] : [styles.label, labelStyle],
      }}
    />
  );
}

type SharedGroupProps = GroupProps & {
  max?: number;
  /** Style of the view around each checkbox in a vertical group. */
  spacing: ViewStyle;
  /**
   * Spread before `label`, `checked` and `onChange` in `Group`, so those three always come from
   * the group.
   */
  box: CheckBoxProps;
};

function Group({
  data = [],
  initSelectIndexs = [],
  onItemSelectIndexs,
  horizontal = true,
  container,
  model,
  max,
  spacing,
  box,
}: SharedGroupProps) {
  // Later changes of `initSelectIndexs` are ignored. The initial list isn't cut to `max` either:
  // with three indexes and a `max` of 2, boxes can only be cleared until fewer than two are left.
  const [selected, setSelected] = useState(initSelectIndexs);

  function press(index: number) {
    const next = getNextSelection(selected, index, model === MultipleCheckBoxEnum.Single, max);
    // `getNextSelection` returns the same array when a press changes nothing, so this identity
    // check is enough to avoid a callback without a change. It relies on that function never
    // editing the array in place.
    if (next === selected) return;
    setSelected(next);
    onItemSelectIndexs?.(next);
  }

  return (
    <View style={[horizontal ? styles.horizontal : styles.vertical, container]}>
      {data.map((label, index) => (
        <View key={index} style={horizontal ? [styles.third, { alignItems: alignments[index % 3] }] : spacing}>
          <CheckBox {...box} label={label} checked={selected.includes(index)} onChange={() => press(index)} />
        </View>
      ))}
    </View>
  );
}

/**
 * One entry per column of a horizontal group. Index 4 gives 4 % 3 = 1, so the fifth box is
 * centered in the middle column of the second line.
 */
const alignments = ['flex-start', 'center', 'flex-end'] as const;

/**
 * `third` is 33.33% wide, so three boxes take 99.99% of a line and the fourth wraps.
 */
const styles = StyleSheet.create({
  horizontal: { flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: 24, paddingBottom: 13 },
  vertical: { paddingHorizontal: 24 },
  third: { width: '33.33%', marginTop: 13 },
  themedSpacing: { marginVertical: 12 },
  plainSpacing: { marginTop: 13 },
  white: { backgroundColor: Palette.Theme.White },
  label: { fontSize: 16, color: Palette.Text.Normal },
  disabledLabel: { fontSize: 15, color: Palette.Text.Subordinate },
});
