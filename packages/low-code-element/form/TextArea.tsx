/*
 * Shows a multi-line text field inside a `FormItem` and stores the text on each change. The shown
 * text comes from the `value` prop, so the component has no state of its own.
 */
import { TextArea as KitTextArea } from '@pelloq/ui-kit/input';
import { storeElementValue, toDisplayText, toPositiveNumber } from '../element';
import { type FormElementProps, FormItem } from './FormItem';

type TextAreaProps = FormElementProps & { value?: unknown; placeholder?: unknown; maxLength?: unknown };

export function TextArea(props: TextAreaProps) {
  const { value, placeholder, maxLength, status = 'normal', ...item } = props;
  // Any status other than "normal" both locks the field and hides the length limit, which matters
  // only while typing.
  const isFixed = status !== 'normal';
  return (
    <FormItem {...item} status={status}>
      <KitTextArea
        aria-label={toDisplayText(item.label) || undefined}
        value={toDisplayText(value)}
        placeholder={toDisplayText(placeholder)}
        maxLength={toPositiveNumber(maxLength)}
        disabled={isFixed}
        hideMaxLength={isFixed}
        onChangeValue={text => storeElementValue(props, text)}
      />
    </FormItem>
  );
}

/** Number ranges can't be edited in the app. Only the label is shown. */
export const NumberRangeInput = (props: FormElementProps) => <FormItem {...props}>{null}</FormItem>;
