export { SearchBarEN, SearchBarZH } from '../locale';
export { TextInput, type TextInputHandle, type TextInputProps } from '../text-input';
export {
  inputAreaDarkTheme,
  inputAreaLightTheme,
  priceInputDarkTheme,
  priceInputLightTheme,
  searchBarDark,
  searchBarLight,
  textInputDarkTheme,
  textInputLightTheme,
} from '../theme';
export { Input, TextInputStoryBook } from './Input';
export { PriceInput, type PriceInputProps } from './PriceInput';
export { SearchBar, type SearchBarProps } from './SearchBar';
export { TextArea, type TextAreaProps } from './TextArea';
