/*
 * Shows a checkbox next to a text that links to an agreement. It keeps no state: the parent passes
 * `checked` and must update it in `onChange`, or the box won't change.
 */
import { CheckBox } from '@pelloq/ui-kit/checkbox';
import { Text } from '@pelloq/ui-kit/text';
import { Palette } from '@pelloq/ui-kit/theme';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { StyleSheet, View, type ViewProps } from 'react-native';

/**
 * `onLayout` is attached to the whole row, so a parent can measure the checkbox and text together.
 */
type AgreementRowProps = Pick<ViewProps, 'onLayout'> & {
  /** Text before the agreement's name. */
  text: string;
  /**
   * Name of the agreement, shown as the link and also read out as part of the checkbox's label.
   */
  agreement: string;
  checked: boolean;
  onChange: (checked: boolean) => void;
  onOpen: () => void;
};

/** Checkbox for accepting an agreement. Pressing the text opens the agreement instead of checking the box. */
export const AgreementCheckbox = ({ text, agreement, checked, onChange, onOpen, onLayout }: AgreementRowProps) => (
  <View onLayout={onLayout} style={styles.row}>
    <CheckBox
      aria-label={`${text}${agreement}`}
      checked={checked}
      size={18}
      iconCheckedColor={Palette.Theme.Primary}
      iconUnCheckedColor={Palette.Text.Tip}
      onChange={onChange}
    />
    <Touchable role="link" hitSlop={{ top: 12, bottom: 12 }} onPress={onOpen} style={styles.texts}>
      <Text style={styles.text}>
        {text}
        <Text style={styles.link}>{agreement}</Text>
      </Text>
    </Touchable>
  </View>
);

/**
 * `flexShrink` lets a long agreement name wrap beside the checkbox instead of widening the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6 },
  texts: { flexShrink: 1 },
  text: { fontSize: 13, lineHeight: 20, color: Palette.Text.Normal },
  link: { color: Palette.Text.Link },
});
