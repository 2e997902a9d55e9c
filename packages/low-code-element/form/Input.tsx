/*
 * Renders the text and number inputs, which are both a `Field` with a different `formItemType` for
 * the rules. `Field` nests the control in `FormItem` for the label and in `FormItemChecker` for
 * the error message. Its text comes from the `value` prop, and edits go back through `change`, so
 * nothing is kept in local state.
 */
import type { FormItemType } from '@pelloq/low-code-core';
import { Text } from '@pelloq/ui-kit/text';
import { TextInput } from '@pelloq/ui-kit/text-input';
import { Palette } from '@pelloq/ui-kit/theme';
import { type KeyboardTypeOptions, StyleSheet } from 'react-native';
import { emitElementEvent, storeElementValue, toDisplayText } from '../element';
import { splitContainerStyle, splitTextStyle } from '../styles';
import { type FormElementProps, FormItem } from './FormItem';
import { FormItemChecker } from './FormItemChecker';

export type InputProps = FormElementProps & {
  value?: unknown;
  placeholder?: unknown;
  allowClear?: boolean;
  keyboardType?: unknown;
};

/**
 * `keyboardType` comes after the spread, so the numeric keyboard replaces a configured one.
 */
export const InputNumber = (props: InputProps) => (
  <Field {...props} keyboardType="numeric" formItemType="InputNumber" />
);

export const Input = (props: InputProps) => <Field {...props} formItemType="Input" />;

function Field({ formItemType, ...props }: InputProps & { formItemType: FormItemType }) {
  const { value, placeholder, status = 'normal', allowClear = false, keyboardType, style, ...item } = props;
  const text = toDisplayText(value || '');
  // The style is divided among three levels: the container part goes to the checker's frame, the
  // text part to the input or read-only text, and the remainder to `FormItem`.
  const { containerStyle, restStyle } = splitContainerStyle(style);
  const { textStyle, restStyle: itemStyle } = splitTextStyle(restStyle);
  // Comes before `textStyle` in the style lists, so a configured text alignment overrides it.
  const aligned = item.labelPos === 'row' && styles.right;

  // Typing and the clear button both end here. The value is stored before the event is emitted and
  // `execData` is called, so both come after the update has been handed over.
  function change(next: string) {
    storeElementValue(props, next);
    emitElementEvent(props, 'onChange', { value: next });
    props.util?.execData(props.nodeData);
  }

  return (
    <FormItemChecker {...props} formItemType={formItemType} value={text} style={containerStyle}>
      <FormItem {...item} status={status} style={itemStyle}>
        {status === 'normal' ? (
          <TextInput
            value={text}
            placeholder={toDisplayText(placeholder) || '请输入内容'}
            aria-label={toDisplayText(item.label)}
            clearVisible={allowClear}
            keyboardType={(toDisplayText(keyboardType) || undefined) as KeyboardTypeOptions | undefined}
            onChangeText={change}
            onRequestClear={() => change('')}
            style={[styles.text, aligned, textStyle]}
          />
        ) : (
          <Text style={[styles.text, aligned, textStyle, status === 'disabled' && styles.disabled]}>{text}</Text>
        )}
      </FormItem>
    </FormItemChecker>
  );
}

const styles = StyleSheet.create({
  text: { fontSize: 16, color: '#323232' },
  right: { textAlign: 'right' },
  disabled: { color: Palette.Text.Tip },
});
