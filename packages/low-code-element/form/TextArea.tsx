import { TextArea as KitTextArea } from '@pelloq/ui-kit/input';
import { store, toPositive, toText } from '../element';
import { type FormElementProps, FormItem } from './FormItem';

type TextAreaProps = FormElementProps & { value?: unknown; placeholder?: unknown; maxLength?: unknown };

export function TextArea(props: TextAreaProps) {
  const { value, placeholder, maxLength, status = 'normal', ...item } = props;
  const isFixed = status !== 'normal';
  return (
    <FormItem {...item} status={status}>
      <KitTextArea
        aria-label={toText(item.label) || undefined}
        value={toText(value)}
        placeholder={toText(placeholder)}
        maxLength={toPositive(maxLength)}
        disabled={isFixed}
        hideMaxLength={isFixed}
        onChangeValue={text => store(props, text)}
      />
    </FormItem>
  );
}

/** Number ranges can't be edited in the app. Only the label is shown. */
export const NumberRangeInput = (props: FormElementProps) => <FormItem {...props}>{null}</FormItem>;
