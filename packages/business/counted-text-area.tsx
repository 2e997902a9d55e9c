/*
 * Text area with a counter in its corner, such as "3/200". It holds no text itself: edits go to
 * `onChangeValue`, and the owner must pass the new text back as `value` for the field and counter
 * to follow.
 */
import { TextArea } from '@pelloq/ui-kit/input';
import { Text } from '@pelloq/ui-kit/text';
import { Palette } from '@pelloq/ui-kit/theme';
import { StyleSheet, View } from 'react-native';

export type CountedTextAreaProps = {
  value?: string;
  onChangeValue: (text: string) => void;
  placeholder?: string;
  /** A longer text is refused whole. */
  maxLength?: number;
  /**
   * If false, the counter disappears too.
   */
  editable?: boolean;
};

/**
 * The counter uses `length`, which counts UTF-16 units, so many emoji add two.
 */
export const CountedTextArea = ({
  value = '',
  onChangeValue,
  placeholder = '请输入',
  maxLength = 200,
  editable = true,
}: CountedTextAreaProps) => (
  <View>
    <TextArea
      value={value}
      disabled={!editable}
      placeholder={placeholder}
      maxLength={maxLength}
      refusesLonger
      hideMaxLength
      onChangeValue={onChangeValue}
    />
    {editable && <Text style={styles.count}>{`${value.length}/${maxLength}`}</Text>}
  </View>
);

const styles = StyleSheet.create({
  count: { position: 'absolute', right: 10, bottom: 6, fontSize: 12, color: Palette.Text.Subordinate },
});
