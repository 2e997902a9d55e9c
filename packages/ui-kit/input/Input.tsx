import { TextInput, type TextInputProps } from '../text-input';
import { PriceInput } from './PriceInput';
import { TextArea } from './TextArea';

/** `TextInput` with the other two input components as properties: `Input.PriceInput` and `Input.TextArea`. */
export const Input = Object.assign(TextInput, { PriceInput, TextArea });

export function TextInputStoryBook(props: TextInputProps) {
  return <TextInput {...props} />;
}
