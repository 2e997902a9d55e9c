export {
  CheckBoxGroupDarkTheme,
  CheckBoxGroupLightTheme,
  CheckboxDarkTheme,
  CheckboxLightTheme,
  ListCheckBoxDarkTheme,
  ListCheckBoxLightTheme,
} from '../theme';
export { ButtonCheckBox, type ButtonCheckBoxProps } from './ButtonCheckBox';
export { CheckBox, type CheckBoxProps } from './CheckBox';
export {
  CheckBoxGroupModel,
  CheckboxGroup,
  type CheckboxGroupProps,
  MultipleCheckBox,
  MultipleCheckBoxModel,
  type MultipleCheckBoxProps,
} from './groups';
export { ListCheckBox, type ListCheckBoxProps } from './ListCheckBox';
