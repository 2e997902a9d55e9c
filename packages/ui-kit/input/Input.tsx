import { TextInput, type TextInputProps } from '../text-input';
import { PriceInput } from './PriceInput';
import { TextArea } from './TextArea';

/** The text field under the name that carries the other two fields. */
export const Input = Object.assign(TextInput, { PriceInput, TextArea });

export function TextInputStoryBook(props: TextInputProps) {
  return <TextInput {...props} />;
}
