/*
 * Draws a pressable tag whose colours come from a table indexed by its model. The caller's styles
 * are laid over those of the table, so a single tag can differ without a new model. The tag
 * doesn't know whether it is selected beyond what it is given: model sets the look and
 * aria-selected what is announced, and the caller must keep the two in step.
 */
import { Colors } from '@pelloq/look';
import { colorToRGBA } from '@pelloq/ui-kit/tag';
import { Text, type TextProps } from '@pelloq/ui-kit/text';
import { Palette } from '@pelloq/ui-kit/theme';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';

/**
 * Besides picking the look, disable also blocks presses; the other models differ in looks alone.
 */
export enum TagModel {
  normal = 1,
  selectedBySingle = 2,
  selectedByMultiple = 3,
  disable = 4,
  active = 5,
}

/**
 * style goes to the touchable and tagStyle to the label. The remaining text props reach the label
 * too, where a numberOfLines replaces the default of 1.
 */
export type FilterTagProps = Omit<TextProps, 'style' | 'onPress'> & {
  title: string;
  model?: TagModel;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  tagStyle?: StyleProp<TextStyle>;
};

/**
 * Passing aria-selected, even as false, turns the role from button to option, so leave it out for
 * a tag that isn't part of a list box.
 */
export function FilterTag({
  title,
  model = TagModel.normal,
  onPress,
  style,
  tagStyle,
  'aria-selected': selected,
  ...props
}: FilterTagProps) {
  const { ground, label } = looks[model];
  return (
    <Touchable
      role={selected === undefined ? 'button' : 'option'}
      aria-selected={selected}
      disabled={model === TagModel.disable}
      onPress={onPress}
      style={[styles.tag, ground, style]}
    >
      <Text numberOfLines={1} {...props} style={[styles.label, label, tagStyle]}>
        {title.trim()}
      </Text>
    </Touchable>
  );
}

/**
 * Text is renamed because the component of that name is imported above.
 */
const { Theme, Text: TextColors, Ribs } = Palette;

/**
 * The Record type makes a new TagModel without an entry here a type error. Entries that leave out
 * borderWidth keep the hairline from styles.tag.
 */
const looks: Record<TagModel, { ground: ViewStyle; label: TextStyle }> = {
  [TagModel.normal]: {
    ground: { borderWidth: 0, backgroundColor: Ribs.Background },
    label: { color: TextColors.Normal },
  },
  [TagModel.selectedBySingle]: {
    ground: { borderWidth: 0, backgroundColor: Theme.Primary },
    label: { color: Colors.White, fontWeight: 'bold' },
  },
  [TagModel.selectedByMultiple]: {
    ground: { borderColor: Theme.Primary },
    label: { color: Theme.Primary, fontWeight: 'bold' },
  },
  [TagModel.disable]: {
    ground: { borderColor: Ribs.Disable, backgroundColor: Ribs.Background },
    label: { color: Theme.LightGray },
  },
  [TagModel.active]: {
    ground: { borderColor: Colors.InfoColor, backgroundColor: colorToRGBA(Colors.InfoColor, 0.08) },
    label: { color: Theme.Primary },
  },
};

const styles = StyleSheet.create({
  tag: {
    alignItems: 'center',
    justifyContent: 'center',
    margin: 5,
    paddingHorizontal: 6,
    borderWidth: StyleSheet.hairlineWidth,
    borderRadius: 15,
  },
  label: { fontSize: 12 },
});
