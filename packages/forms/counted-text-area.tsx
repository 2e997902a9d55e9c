/*
 * Wraps `TextArea`, turning `editable` into its opposite, `disabled`, and an undefined `value`
 * into an empty string.
 */
import { TextArea, type TextAreaProps } from '@pelloq/ui-kit/input';

export type CountedTextAreaProps = Pick<TextAreaProps, 'value' | 'onChangeValue' | 'placeholder' | 'maxLength'> & {
  editable?: boolean;
};

export const CountedTextArea = ({
  value = '',
  placeholder = '请输入',
  editable = true,
  ...area
}: CountedTextAreaProps) => <TextArea {...area} value={value} disabled={!editable} placeholder={placeholder} />;
